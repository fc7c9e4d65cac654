namespace Merovane.App;

/// <summary>Asks for a row of values of which some may be negative.</summary>
public sealed class ArraySelectSignedValuesDialog(int itemsCount) : ArrayValuesDialog(itemsCount, new SignedInputValueScript());
