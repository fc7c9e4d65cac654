using Merovane.App.Topics.Lessons;

namespace Merovane.App.Tests;

/// <summary>Some languages need half as much room again as English. Wherever a learner comes, no text may end in an ellipsis or break within a word.</summary>
public sealed class TextsFitTests
{
    [Theory]
    [MemberData(nameof(Languages))]
    public void Every_text_has_room(TranslationLanguage language)
    {
        using var driver = new AppDriver();
        driver.Speak(language);
        SeeEverything(driver, place => AssertAllFit(driver, place));
    }

    public static TheoryData<TranslationLanguage> Languages() => [.. Enum.GetValues<TranslationLanguage>()];

    /// <summary>Goes wherever a learner comes without acting on a board.</summary>
    /// <param name="check">Called at each place with its name.</param>
    internal static void SeeEverything(AppDriver driver, Action<object> check)
    {
        Check("home");
        Visit("Options");
        foreach (var topic in TopicTable.All)
        {
            GameManager.Instance.Open(topic);
            Check(topic.Kind);
            // Each picture of a lesson has words of its own.
            while (driver.World.Root.Find<Lesson>() is not null && driver.IsEnabled("NextButton"))
            {
                driver.World.WithoutMotion(GameController.Instance.OnNextClicked);
                Check($"{topic.Kind}, {driver.Message}");
            }
            if (!topic.BringsFrame)
                Visit("Menu");
            if (driver.TryFind("Info") is not null)
                Visit("Info", ReadOn);
            GameController.Instance.OnManual();
            Check($"values of {topic.Kind}");
            driver.GoHome();
        }

        void Visit(string name, Action? lookAround = null)
        {
            driver.Press(name);
            Check(name);
            lookAround?.Invoke();
            driver.Escape();
            driver.Settle();
        }

        // The name of the chosen tab is bold and needs more room.
        void ReadOn()
        {
            foreach (var tab in driver.World.Root.FindAll<PanelDialogButton>())
            {
                driver.Click(AppDriver.MiddleOf(tab));
                Check($"tab {tab.Text}");
                while (driver.TryFind("Next page") is not null && driver.IsEnabled("Next page"))
                {
                    driver.Press("Next page");
                    Check($"a further page of {tab.Text}");
                }
            }
        }

        void Check(object place)
        {
            driver.Settle();
            check(place);
        }
    }

    /// <summary>For topics that show more than their first picture.</summary>
    internal static void AssertAllFit(AppDriver driver, object place)
    {
        driver.Settle();
        var cut = driver.World.Seen<Label>().Where(IsCut).Select(static label => label.Text);
        Assert.True(!cut.Any(), $"{place}: too long for its place in {LocalizationManager.Instance.CurrentLanguage}: {string.Join(", ", cut)}");
    }

    private static bool IsCut(Label label)
    {
        if (label.Size.X == 0)
            return false;
        var (fonts, layout) = (World.Current.Service<FontLibrary>(), label.Layout);
        if (layout.LineCount > 3 && (label.Style == TextRoles.LongStepMessage || label.Object.Parent?.Get<PanelDialogButton>() is not null))
            return true;
        if (label.Object.Parent?.Get<ButtonFace>() is { } button && IsTooLong(label, button))
            return true;
        var style = label.Style with { Size = layout.Size, LineHeight = null, MinSize = null, MaxLines = null };
        return fonts.Layout(label.Text, style, label.Size.X).LineCount > layout.LineCount
            || TextMarkup.Strip(label.Text).Split(' ', '\n', '-', '–').Any(word => word.All(static letter => letter < '\u2E80') && fonts.Layout(word, style).Width > label.Size.X * 1.001f);
    }

    /// <summary>A caption must not reach the edges of its button, nor be smaller than the others in a row where that would be seen.</summary>
    private static bool IsTooLong(Label caption, ButtonFace button)
    {
        var missing = caption.Style.Size - caption.Layout.Size;
        return caption.Layout.Width > button.Size.X - 7
            || button.Style == ButtonStyle.Primary && missing > 0
            || (button.Style == ButtonStyle.DialogOk || button.Style == ButtonStyle.DialogCancel) && missing > 1;
    }
}
