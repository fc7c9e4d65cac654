namespace Merovane.App;

/// <summary>A letter on a small coloured disc, as nodes carry it on their lower rim.</summary>
public sealed class LetterLabel : FadeInOutComponent
{
    private readonly NodeDisc background = new() { Size = (39, 39), RimWidth = 3, HasLip = false };
    private readonly Label lettering = new() { Style = TextRoles.LetterMark, Color = Palette.Ink };

    public LetterLabel() => Object.AddAll([background, lettering]);

    public void SetLabel(string text) => lettering.Text = text;

    public void SetColor(Color color) => background.Color = color;

    /// <summary>Sets the letter at once and blends the disc's colour.</summary>
    public void SetLetterLabelWithAnimation(string text, Color color, float duration, Action done)
    {
        SetLabel(text);
        Tweens.TintSpriteOverDuration(background, color, duration, done);
    }
}
