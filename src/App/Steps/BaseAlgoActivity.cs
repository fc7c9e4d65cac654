namespace Merovane.App;

/// <summary>Leads the learner through the steps of a scene: builds its first picture when the frame is ready, then answers Next and Undo.</summary>
public abstract class BaseAlgoActivity : UiEventListener
{
    private readonly StepTable steps = new();
    private readonly Commands<int> played;
    private GameMenuMode menu;

    protected BaseAlgoActivity()
    {
        played = Object.Attach(new Commands<int>(0, Show));
        Canvas.Object.Add(Dock);
        Object.Add(Canvas);
    }

    /// <summary>What is said before the first step.</summary>
    public required LocalizedMessage InitialMessage { get; init; }

    public int StepCount => steps.Count;

    /// <summary>Holds the dock and whatever else stands beside the board.</summary>
    protected Canvas Canvas { get; } = new();

    protected Dock Dock { get; } = new();

    /// <summary>How many steps have been played; one that plays counts already.</summary>
    protected int PlayedCount => played.State;

    /// <summary>What is said at a position in the lesson: the first message also says how to begin, the last one how to go on.</summary>
    public string BuildMessage(int position)
    {
        var message = (steps.MessageAfter(position) ?? InitialMessage).BuildMessage();
        var (key, control) = position == 0 ? ("lesson_begin", "button_next")
            : position < StepCount ? (null, "")
            : menu.HasFlag(GameMenuMode.Examples) ? ("lesson_other_example", "game_menu_examples")
            : menu.HasFlag(GameMenuMode.Random) ? ("lesson_other_values", "game_menu_random")
            : ("lesson_again", "game_menu_restart");
        return key is null ? message : TextLookup.FormatPlain(key, message, TextLookup.GetPlain(control)).TrimStart();
    }

    /// <summary>Writes all steps and gives the first picture, which nobody has to wait for.</summary>
    /// <param name="isRandom">The learner wants new random values.</param>
    protected abstract Animation Begin(StepTable steps, bool isRandom);

    /// <summary>Sets everything beside the board to a position in the lesson, at the beginning and at the end of every step.</summary>
    protected virtual void Show(int position)
    {
        Dock.Say(BuildMessage(position));
        Dock.UndoButton.Allow(position > 0, isWaiting: !played.IsIdle);
        Dock.NextButton.Allow(position < StepCount, isWaiting: !played.IsIdle);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Dock.NextButton.Allow(true, isWaiting: true);
    }

    protected override void OnReady() => Start(isRandom: false);

    protected override void OnRandom() => Start(isRandom: true);

    protected override void OnNext()
    {
        if (!played.IsIdle || PlayedCount == StepCount)
            return;
        played.Do(PlayedCount + 1, steps[PlayedCount]);
        if (PlayedCount < StepCount)
            return;
        ReviewRequester.MarkCurrentAlgorithmCompleted();
        GameController.Instance.ShowCheckTheCodeHint();
    }

    protected override void OnUndo() => played.Undo();

    protected override void OnCodeClosed() => Dock.Say(BuildMessage(PlayedCount));

    private void Start(bool isRandom)
    {
        menu = GameManager.Instance.CurrentTopic.Menu;
        var firstPicture = Begin(steps, isRandom);
        Show(0);
        firstPicture.Play();
    }
}
