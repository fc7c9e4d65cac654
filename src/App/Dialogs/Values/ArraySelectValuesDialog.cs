namespace Merovane.App;

/// <summary>Asks for a row of values from 0 up.</summary>
public sealed class ArraySelectValuesDialog(int itemsCount, int maxValue) : ArrayValuesDialog(itemsCount, new InputValueScript { MaxValue = maxValue });
