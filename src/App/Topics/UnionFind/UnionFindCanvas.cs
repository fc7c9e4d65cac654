namespace Merovane.App.Topics.UnionFind;

/// <summary>The dock of the lesson, and the name of the operation above the board. It shows a state and says what the learner presses.</summary>
public sealed class UnionFindCanvas : Component
{
    private readonly Dock dock = new();
    private readonly Tag context = FrameTag.Context();
    private readonly SmallActionButton unite = new() { Name = "uf_button_union", Style = ButtonStyle.Primary, Icon = "add", CaptionKey = "uf_button_union" };
    private readonly SmallActionButton done = new() { Name = "button_done", Style = ButtonStyle.Primary, Icon = "apply", CaptionKey = "button_done" };

    public UnionFindCanvas()
    {
        Object.Attach(new Canvas());
        context.Alpha = 0;
        Object.AddAll([context, dock]);
        // Until the scene has started there is nothing to press.
        (dock.LeftButton, dock.RightButton) = (null, unite);
        unite.Disable();
    }

    public Action Unite { init => unite.Callback = value; }

    public Action Done { init => done.Callback = value; }

    /// <param name="isWaiting">A step is running: the buttons are blocked but keep their look.</param>
    public void Show(UnionFindState state, bool isWaiting)
    {
        dock.LeftButton = state.Played > 0 ? dock.UndoButton : null;
        dock.LeftButton?.Allow(true, isWaiting);
        dock.RightButton = state.Running is null ? unite : state.StepsLeft > 0 ? dock.NextButton : done;
        dock.RightButton.Allow(state.Running is not null || state.CanUnite, isWaiting);

        dock.Say((state.Running?.Steps.MessageAfter(state.Played) ?? state.Message).BuildMessage());
        if (state is { Running: { } running, Played: > 0 })
            context.Text = running.Title;
        context.FadeTo(state.Played > 0 ? 1 : 0).Play();
    }
}
