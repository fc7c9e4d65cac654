using SkiaSharp;

namespace Merovane.App.Topics.ArrayLesson;

/// <summary>What a chat shows: its messages, and the numbered places of the array in which they lie. A message without a place hangs in the air.</summary>
internal sealed class ChatScreen : Figure
{
    private const float Width = 184;
    private const float Top = -184;
    private const float Room = 372;
    private const float LargestPlace = 52;
    private const float Gap = 6;
    private const float IndexWidth = 30;

    private readonly int places;
    private readonly int messages;

    /// <param name="places">How many places the array has; 0 where nobody thinks of it yet.</param>
    public ChatScreen(int places, int messages)
    {
        (this.places, this.messages) = (places, messages);
        Position = Stage.ToWorld((667, 332));
        Size = (Width, Room);
        Alpha = 0;
    }

    private float Pitch => MathF.Min(LargestPlace + Gap, Room / Math.Max(places, messages));

    public override string Describe() => $"chat {messages} of {places}";

    protected override void Draw(SKCanvas canvas)
    {
        for (var i = 0; i < places; i++)
        {
            var place = PlaceAt(i);
            place.Draw(canvas, 8, Paints.Fill(Palette.Shelf));
            TextRoles.SmallLabel.Layout($"{i}").Draw(canvas, place.X + IndexWidth / 2, place.Middle.Y, Palette.Index);
        }
        for (var i = 0; i < messages; i++)
            DrawMessage(canvas, PlaceAt(i), isOwn: i % 3 == 1, hasPlace: places == 0 || i < places);
    }

    private Box PlaceAt(int index) => new(-Width / 2, Top + index * Pitch, Width, Pitch - Gap);

    private static void DrawMessage(SKCanvas canvas, Box place, bool isOwn, bool hasPlace)
    {
        var width = (place.Width - IndexWidth) * (isOwn ? 0.7f : 0.85f);
        var bubble = new Box(isOwn ? place.Right - width - 4 : place.X + IndexWidth, place.Y + 4, width, place.Height - 8);
        bubble.Draw(canvas, 12, Paints.Fill(isOwn ? Palette.VisitedBreadthFirst : Palette.Done));
        if (!hasPlace)
            bubble.Draw(canvas, 12, Paints.Stroke(Palette.Alert, 1, 4));
        // Nobody has to read the messages, so they are lines.
        var lines = bubble.Height > 30 ? 2 : 1;
        for (var line = 0; line < lines; line++)
        {
            var y = bubble.Y + bubble.Height * (line + 1) / (lines + 1);
            canvas.DrawLine(bubble.X + 14, y, bubble.Right - (line == 0 ? 14 : 50), y, Paints.Stroke(Palette.Slate, 1, 4));
        }
    }
}
