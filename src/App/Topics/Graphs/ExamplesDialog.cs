namespace Merovane.App.Topics.Graphs;

/// <summary>Lets the learner choose the graph of a lesson, which starts anew with it.</summary>
/// <param name="color">The colour of its bookmark.</param>
public sealed class ExamplesDialog(GraphExamples examples, Color color) : UiEventListener
{
    private const float Gap = 24;

    private SimpleScrollableDialog? dialog;

    protected override void OnExamples()
    {
        if (dialog is null)
            Object.Add(dialog = new SimpleScrollableDialog(CreateContent()));
        dialog.Show((2 * ExampleButton.Width + 3 * Gap, 2 * ExampleButton.Height + 3 * Gap),
            new BookmarkStyle(color, TextLookup.Get("game_menu_examples")));
    }

    private SceneObject CreateContent()
    {
        var buttons = examples.Graphs.Select((example, index) =>
        {
            var button = new ExampleButton(example, index + 1, index == examples.CurrentIndex)
            {
                Position = (Gap + index % 2 * (ExampleButton.Width + Gap), Gap + index / 2 * (ExampleButton.Height + Gap)),
            };
            button.Clicked += () => examples.Choose(index);
            return button;
        });
        return new SceneObject("Examples") { Children = [.. buttons] };
    }
}
