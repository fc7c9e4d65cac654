namespace Merovane.App.Topics.ArrayLesson;

/// <summary>Three buttons at the upper edge that open the exercises. They are there in every step, so that a teacher can jump to one at any time.</summary>
public sealed class ExerciseButtons : Component
{
    private const float Height = 48;
    private const float Gap = 12;
    private const float MaxWidth = 782;

    private static readonly Vector2 Middle = (667, 56);

    private static readonly ButtonStyle Style = ButtonStyle.Context with
    {
        Text = TextRoles.Pointer,
        IconSize = 26,
        IconPlace = IconPlace.BeforeLabel,
        IconContent = Palette.Blue,
        IconLineWidth = 6,
    };

    private readonly SmallActionButton[] buttons =
    [
        Create("array_exercise_insert_delete", static () => GameManager.Instance.Open(TopicTable.Get(AlgorithmKind.ArrayInsertDelete))),
        Create("array_exercise_linear_search", static () => GameManager.Instance.Open(TopicTable.Get(AlgorithmKind.ArrayLinearSearch))),
        Create("array_exercise_binary_search", static () => GameManager.Instance.Open(TopicTable.Get(AlgorithmKind.ArrayBinarySearch))),
    ];

    public ExerciseButtons() => Object.AddAll(buttons.Select(static button => button.Object));

    /// <summary>Long names get smaller letters, for there has to be room beside the title and the frame's buttons.</summary>
    protected override void OnEnable()
    {
        var room = MaxWidth - Gap * (buttons.Length - 1);
        var share = MathF.Min(1, room / buttons.Sum(static button => button.FittingWidth));
        var x = Middle.X - (share * buttons.Sum(static button => button.FittingWidth) + Gap * (buttons.Length - 1)) / 2;
        foreach (var button in buttons)
        {
            (button.Position, button.Size) = ((x, Middle.Y - Height / 2), (share * button.FittingWidth, Height));
            x += button.Size.X + Gap;
        }
    }

    private static SmallActionButton Create(string captionKey, Action open) =>
        new() { Name = captionKey, Style = Style, Icon = "play", Caption = TextLookup.Get(captionKey), Callback = open };
}
