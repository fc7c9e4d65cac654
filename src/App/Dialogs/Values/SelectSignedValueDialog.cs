namespace Merovane.App;

/// <summary>Asks for a value from a range that may begin below 0.</summary>
public sealed class SelectSignedValueDialog() : ValueDialog<SignedInputValueScript>(new SignedInputValueScript())
{
    public void SetRange(int min, int max) => Dial.SetRange(min, max);
}
