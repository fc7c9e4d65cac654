namespace Merovane.App.Topics.Lessons;

/// <summary>Something to try out with two buttons, one that adds a value and one that takes one. None of it is a step, so Undo leaves it alone.</summary>
public abstract class PlayGround : LessonPicture
{
    private const int LargestValue = 99;

    private static readonly ButtonStyle Style = ButtonStyle.Action with { OffContent = Palette.Slate };

    private readonly SmallActionButton addButton;
    private readonly SmallActionButton takeButton;

    protected PlayGround((string Key, Box Place) add, (string Key, Box Place) take)
    {
        Object.Add(Toys);
        addButton = CreateButton(add, OnAdd);
        takeButton = CreateButton(take, OnTake);
        Buttons = new CanvasGroup { Name = "Buttons", Alpha = 0, Children = [addButton, takeButton] };
    }

    /// <summary>The two buttons. They belong on a canvas.</summary>
    public CanvasGroup Buttons { get; }

    /// <summary>Holds what the buttons act on.</summary>
    protected SceneObject Toys { get; } = new("Toys") { IsFree = true };

    /// <summary>Nothing more fits in.</summary>
    protected abstract bool IsFull { get; }

    protected abstract bool IsEmpty { get; }

    /// <summary>How many values are on their way in, and how many on their way out.</summary>
    protected (int In, int Out) Moving { get; private set; }

    /// <summary>Whether a click is heard while values still move.</summary>
    protected virtual bool MayAdd => true;

    protected virtual bool MayTake => true;

    public Animation Show() => Animations.AtOnce(() => IsActive = true).Then(this.FadeTo(1));

    /// <summary>What still moves is at its goal at once when nobody sees it any more.</summary>
    public Animation Hide() => this.FadeTo(0).Then(() => IsActive = false);

    protected abstract Animation Add(string value);

    protected abstract Animation Take();

    protected override void OnEnable() => Refresh();

    private static SmallActionButton CreateButton((string Key, Box Place) button, Action click) => new()
    {
        Name = button.Key,
        CaptionKey = button.Key,
        Position = (button.Place.X, button.Place.Y),
        Size = (button.Place.Width, button.Place.Height),
        Style = Style,
        Callback = click,
    };

    private void OnAdd() => Play(Add(AppUtils.NumberText(AppUtils.RandomUpTo(LargestValue))), (1, 0));

    private void OnTake() => Play(Take(), (0, 1));

    private void Play(Animation change, (int In, int Out) moved)
    {
        Moving = (Moving.In + moved.In, Moving.Out + moved.Out);
        change(() =>
        {
            Moving = (Moving.In - moved.In, Moving.Out - moved.Out);
            Refresh();
        });
        Refresh();
    }

    /// <summary>While values move a button may have to wait; one that has nothing to do is off at once.</summary>
    private void Refresh()
    {
        addButton.Allow(!IsFull, isWaiting: !IsFull && !MayAdd);
        takeButton.Allow(!IsEmpty, isWaiting: !IsEmpty && !MayTake);
    }
}
