namespace Merovane.App;

/// <summary>Asks for a value from 0 up.</summary>
public sealed class SelectValueDialog(int maxValue) : ValueDialog<InputValueScript>(new InputValueScript { MaxValue = maxValue });
