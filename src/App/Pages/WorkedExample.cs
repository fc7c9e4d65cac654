namespace Merovane.App;

/// <summary>An example that a page of the info dialog offers: its button starts the scene anew, and the scene begins with it.</summary>
public static class WorkedExample
{
    private static readonly Vector2 ButtonSize = (620, 64);

    public static PanelElement Button(string caption, object example) => PanelElement.Rect(new SmallActionButton
    {
        Name = caption,
        Style = ButtonStyle.DialogOk,
        Icon = "next",
        Caption = caption,
        Size = ButtonSize,
        Callback = () =>
        {
            SceneArguments.SetPayload(example);
            GameController.Instance.OnRandom();
        },
    });

    /// <summary>The example that the learner has chosen before this start of the scene; the next start has none.</summary>
    public static T? Take<T>() where T : class
    {
        var example = SceneArguments.GetPayload() as T;
        SceneArguments.SetPayload(null);
        return example;
    }
}
