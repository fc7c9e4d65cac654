using System.Text.RegularExpressions;
using Merovane.App.Topics.SearchTrees;

namespace Merovane.App.Tests.Topics.SearchTrees;

public sealed class TreeTextsTests : IDisposable
{
    private readonly AppDriver driver = new();

    public void Dispose() => driver.Dispose();

    [Theory]
    [MemberData(nameof(TextsFitTests.Languages), MemberType = typeof(TextsFitTests))]
    public void Every_text_has_room(TranslationLanguage language)
    {
        driver.Speak(language);
        driver.Open(TreeKind.Bst);
        foreach (var key in Enumerable.Range(0, 6))
            driver.Insert(key);
        driver.PressAndSettle("Activity");
        TextsFitTests.AssertAllFit(driver, "the log");
        driver.Escape();
        driver.Choose(9);
        TextsFitTests.AssertAllFit(driver, "while a key is chosen");
        driver.PressAndSettle("button_cancel");
        driver.Press("Node 5");
        TextsFitTests.AssertAllFit(driver, "beside a chosen node");
        driver.Press("button_delete");
        TextsFitTests.AssertAllFit(driver, "after a step");
    }

    [Theory]
    [MemberData(nameof(TextsFitTests.Languages), MemberType = typeof(TextsFitTests))]
    public void Every_text_of_the_examples_has_room(TranslationLanguage language)
    {
        driver.Speak(language);
        driver.Open(TreeKind.Avl);
        AssertTitlesFit(static example => example < TreeExampleCase.InsertCase1);
        driver.Escape();
        driver.Settle();
        driver.Open(TreeKind.RedBlack);
        AssertTitlesFit(static example => example >= TreeExampleCase.InsertCase1);
        AssertRedBlackTextsFit();
    }

    [Fact]
    public void A_step_is_told_in_the_programming_language_that_is_chosen_after_it()
    {
        driver.Open(TreeKind.Bst);
        driver.Insert(5);
        driver.Insert(3);
        driver.PressAndSettle("Node 3", "button_delete");
        while (!driver.Message!.Contains("null"))
            driver.PressAndSettle("NextButton");
        driver.PressAndSettle("Menu", "game_menu_code", "Programming language", "programming_language_python");
        driver.Escape();
        driver.Settle();
        Assert.Contains("None", driver.Message);
    }

    [Fact]
    public void A_turned_part_is_said_to_hang_on_the_side_where_its_key_belongs()
    {
        var said = Sentences(new SearchTreeModel(IsSelfBalancing: true), static example => example < TreeExampleCase.InsertCase1)
            .SelectMany(static sentence => Regex.Matches(sentence, @"(\d+) is (smaller|larger) than (\d+) and becomes its (left|right)")).ToList();
        Assert.All(said, static match => Assert.Equal(int.Parse(match.Groups[1].Value) < int.Parse(match.Groups[3].Value) ? "smaller left" : "larger right", $"{match.Groups[2]} {match.Groups[4]}"));
        Assert.Equal(["left", "right"], said.Select(static match => match.Groups[4].Value).Distinct().Order());
    }

    /// <summary>A letter that the sentence passes on is seen as the next one on the same node.</summary>
    [Fact]
    public void Letters_and_children_that_a_red_black_tree_speaks_of_are_seen()
    {
        var (random, letters) = (new Random(3), new Dictionary<object, string>());
        TreeModel tree = new RedBlackTreeModel();
        for (var i = 0; i < 2000; i++)
        {
            var key = random.Next(40);
            tree = tree.Find(key) is null ? tree.Insert(key, Check) : tree.Delete(key, Check);
        }

        void Check(TreeEvent happened, TreeModel now)
        {
            if (happened is not RedBlackEventPack pack)
                return;
            var before = letters;
            letters = pack.Marks.Labels.Select(static label => ((object)label.Key, (NodeLabel?)label.Value))
                .Concat(pack.Marks.NilLeaves.Select(static leaf => ((object)leaf.Key, leaf.Value)))
                .Where(static label => label.Item2 is not null)
                .ToDictionary(static label => label.Item1, static label => RedBlackLook.Of(label.Item2!.Value).Letter);
            var sentence = pack.Key is null ? "" : TextLookup.GetPlain(pack.Key);
            foreach (var spoken in Regex.Matches(sentence, @"\b[CPGUS]\b").Select(static letter => letter.Value))
                Assert.True(letters.ContainsValue(spoken) || before.Any(label => label.Value == spoken && letters.ContainsKey(label.Key)), $"No {spoken}: {sentence}");
            if (Regex.IsMatch(pack.Key ?? "", "fix_delete_case_[23]"))
                Assert.All(now.Find((int)letters.First(static label => label.Value == "S").Key)!.GetNilLeaves(), leaf => Assert.Contains(leaf, pack.Marks.NilLeaves.Keys));
        }
    }

    /// <summary>All that is said in some examples.</summary>
    private static IEnumerable<string> Sentences(TreeModel empty, Func<TreeExampleCase, bool> isHere)
    {
        var board = new BstTree(RedBlackLook.Of);
        foreach (var (_, example) in TreeExamples.All.Where(entry => isHere(entry.Key)))
        {
            var tree = example.Begin(empty).Tree;
            var steps = example.ToInsert is { } key ? TreeSteps.Insert(board, tree, key) : TreeSteps.Delete(board, tree, example.ToDelete!.Value);
            for (var count = 1; count <= steps.Count; count++)
                yield return steps.MessageAfter(count)!.BuildMessage();
        }
    }

    /// <summary>The titles of examples stand between that of the topic and the buttons.</summary>
    private void AssertTitlesFit(Func<TreeExampleCase, bool> isHere)
    {
        var (title, left, right) = (FrameTag.Context(), TopPanelCanvas.EndOf(TextLookup.GetPlain(GameManager.Instance.CurrentTopic.TitleKey!)), driver.Find("Activity").Position.X);
        foreach (var (_, example) in TreeExamples.All.Where(entry => isHere(entry.Key)))
        {
            title.Text = TextLookup.GetPlain(example.TitleKey);
            var room = MathF.Min(title.Position.X - left, right - title.Position.X) - title.Bounds.Width / 2;
            Assert.True(room > 12, $"{title.Text} is too long");
        }
    }

    /// <summary>All that is said in the examples, which is all that a red-black tree can say, and what its dialogs say.</summary>
    private void AssertRedBlackTextsFit()
    {
        var messages = new HashSet<string>();
        foreach (var isDetailed in new[] { true, false })
        {
            AppPrefs.SetBool("RedBlackDetailedPresentationKey", isDetailed);
            messages.UnionWith(Sentences(new RedBlackTreeModel(), static example => example >= TreeExampleCase.InsertCase1));
        }
        foreach (var message in messages)
        {
            driver.World.Root.Find<MessagePanel>()!.SetText(message);
            TextsFitTests.AssertAllFit(driver, "a red-black step");
        }
        GameController.Instance.OnSettings();
        TextsFitTests.AssertAllFit(driver, "the settings");
        driver.Escape();
        driver.Settle();
        foreach (var (isInsertion, number) in new[] { (true, 1), (true, 2), (true, 3), (false, 1), (false, 2), (false, 3), (false, 4) })
        {
            driver.World.Root.Find<FixCaseDialog>()!.Show(isInsertion, number);
            TextsFitTests.AssertAllFit(driver, $"the page of case {number}");
            driver.Escape();
            driver.Settle();
        }
    }
}
