using Merovane.App.Tests.Topics.TreeTraversal;
using Merovane.App.Topics.Sorting;

namespace Merovane.App.Tests;

/// <summary>Whatever a lesson says step by step takes three lines at most: nobody reads more beside a picture that moves.</summary>
public sealed class SentencesFitTests
{
    // Together with the usual values they bring about every sentence of the sorts and the walks through trees.
    private static readonly (int[] Row, string Tree)[] OwnValues =
    [
        ([-42, 17, -42, -88, 17, -95, -11], "4 - 3 - - - 2 - - - - - - - 1"),
        ([10, 20, 30, 40, 50, 60, 70], "5"),
        ([70, 60, 50, 40, 30, 20, 10], "4 3 - 2 - - - 1"),
        ([31, 84, 12, 77, 56, 91, 20], "6 4 - - 5 - - - - 3"),
    ];

    [Theory]
    [MemberData(nameof(TextsFitTests.Languages), MemberType = typeof(TextsFitTests))]
    public void Every_sentence_of_a_lesson_fits_into_the_dock(TranslationLanguage language)
    {
        using var driver = new AppDriver();
        driver.Speak(language);
        var fonts = driver.World.Service<FontLibrary>();
        var tooLong = new HashSet<string>();
        foreach (var topic in TopicTable.All)
        {
            GameManager.Instance.Open(topic);
            Measure();
            if (topic.Menu.HasFlag(GameMenuMode.Examples))
                ChooseOtherExamples();
            else if (topic.Menu.HasFlag(GameMenuMode.Manual))
                ChooseOwnValues();
            driver.GoHome();
        }
        Assert.Empty(tooLong);

        void Measure()
        {
            driver.Settle();
            if (driver.World.Root.Find<BaseAlgoActivity>() is not { } lesson)
                return;
            var width = driver.World.Root.Find<MessagePanel>()!.Size.X;
            tooLong.UnionWith(Enumerable.Range(0, lesson.StepCount + 1).Select(lesson.BuildMessage)
                .Where(text => fonts.Layout(text, TextRoles.LongStepMessage, width).LineCount > 3));
        }

        void ChooseOtherExamples()
        {
            for (var number = 2; ; number++)
            {
                GameController.Instance.OnExamples();
                driver.Settle();
                if (driver.TryFind($"Example {number}") is null)
                    return;
                driver.Press($"Example {number}");
                Measure();
            }
        }

        void ChooseOwnValues()
        {
            AppPrefs.SetChoice("QuickSortPartitionSchemeKey", PartitionScheme.Hoare);
            foreach (var (row, tree) in OwnValues)
            {
                DataFactory.Instance.GetArrayDataProvider().SetCustomList(row);
                DataFactory.Instance.GetDsTreeDataProvider().SetValues(Trees.Read(tree).Values);
                GameController.Instance.OnRestart();
                Measure();
            }
        }
    }
}
