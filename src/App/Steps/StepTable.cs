namespace Merovane.App;

/// <summary>Writes a scene's steps like the lines of a table: the key of what is said, what happens, and the way back.</summary>
public sealed class StepTable(BaseAlgoView view, ICursorList<IStepAction> steps)
{
    public void Add(string key, Animation forward, Animation back) => Add(key, [], forward, back);

    public void Add(string key, object[] arguments, Animation forward, Animation back) =>
        steps.Add(new DelegateStepAction(view, forward, back, TextLookup.Format(key, arguments)));

    /// <summary>A step whose way back depends on what was there when it began.</summary>
    public void Add<T>(string key, Func<T> remember, Animation forward, Func<T, Animation> back) =>
        Add(key, [], remember, forward, back);

    public void Add<T>(string key, object[] arguments, Func<T> remember, Animation forward, Func<T, Animation> back) =>
        steps.Add(new ResultStepAction<T>(view, found =>
        {
            var before = remember();
            forward(() => found(before));
        }, (before, done) => back(before)(done), TextLookup.Format(key, arguments)));
}
