using SkiaSharp;

namespace Merovane.App.Topics.StackLesson;

/// <summary>A line that is typed and erased letter by letter. It begins at its object and may be as long as the field for the address.</summary>
internal sealed class TypedText : Renderer
{
    private const float TypingTime = 0.5f;

    private string text = "";
    private float typed;

    public TypedText() => Color = Palette.Ink;

    public override Box Bounds => new(0, -20, 490, 40);

    public Animation Type(string newText) => done =>
    {
        this.Change(static at => ref at.text, newText);
        this.Go(static at => ref at.typed, newText.Length, TypingTime)(done);
    };

    public Animation Erase() => this.Go(static at => ref at.typed, 0f, TypingTime);

    public Animation Set(string newText) => Animations.AtOnce(() =>
    {
        this.Change(static at => ref at.text, newText);
        this.Change(static at => ref at.typed, newText.Length);
    });

    public override void Draw(SKCanvas canvas, float alpha)
    {
        if (typed >= 1)
            TextRoles.Address.Layout(text[..(int)typed]).Draw(canvas, 0, 0, Color, alpha);
    }

    public override string Describe() => $"typed \"{text[..(int)typed]}\"";
}
