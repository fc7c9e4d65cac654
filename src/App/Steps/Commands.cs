namespace Merovane.App;

/// <summary>
/// What the learner does in a scene, one command at a time, each with its way back. The board goes back by film;
/// all else that the scene knows is one immutable state, and Undo brings the one from before the command.
/// </summary>
/// <param name="show">Sets the whole dock to a state, at the beginning and at the end of every command. It never reads the board.</param>
public sealed class Commands<T>(T start, Action<T> show) : Component
{
    private readonly Stack<(T Before, Film Film)> history = [];
    private Action<Exception>? giveUp;

    public T State { get; private set; } = start;

    public bool IsIdle => giveUp is null;

    /// <summary>How many commands Undo can take back.</summary>
    public int Count => history.Count;

    /// <summary>Changes what the scene knows without a command: the learner chooses something, and there is nothing to take back.</summary>
    public void Set(T state)
    {
        if (!IsIdle)
            return;
        State = state;
        show(state);
    }

    /// <summary>Plays a command, unless another one is under way. One that fails leaves everything as it was before.</summary>
    public void Do(T after, Animation command)
    {
        if (!IsIdle)
            return;
        var (before, film) = (State, new Film(this));
        history.Push((before, film));
        film.Start();
        Play(film, before, after, command);
    }

    public void Undo()
    {
        if (IsIdle && history.TryPop(out var last))
            Play(last.Film, last.Before, last.Before, last.Film.Rewind);
    }

    /// <summary>Takes everything back at once, also what is under way.</summary>
    public void Reset()
    {
        giveUp?.Invoke(new OperationCanceledException());
        while (history.TryPop(out var last))
        {
            last.Film.Cut();
            State = last.Before;
        }
        show(State);
    }

    /// <summary>From here there is no way back.</summary>
    public void Forget()
    {
        history.Clear();
        Film.Stop();
    }

    protected override void OnDestroy() => End();

    /// <param name="before">What the scene knew before the command, and knows again if it fails, there or back.</param>
    private void Play(Film film, T before, T state, Animation animation)
    {
        // Nothing tells whose motion has failed: whatever fails meanwhile is taken for the command's own.
        Action<Exception> current = giveUp = _ =>
        {
            // What cannot be put back is told as well, but no more to this command.
            End();
            film.Cut();
            if (history.TryPeek(out var top) && top.Film == film)
                history.Pop();
            Finish(before);
        };
        World.Current.Failed += current;
        State = state;
        show(state);
        try
        {
            animation(() =>
            {
                // Nobody waits any more for a command that was given up, or for one that reports twice.
                if (giveUp == current)
                    Finish(state);
            });
        }
        catch (Exception failure)
        {
            World.Current.Report(failure);
        }
    }

    private void Finish(T state)
    {
        End();
        if (history.TryPeek(out var last))
            last.Film.GoOn();
        else
            Film.Stop();
        State = state;
        show(state);
    }

    private void End()
    {
        World.Current.Failed -= giveUp;
        giveUp = null;
    }
}
