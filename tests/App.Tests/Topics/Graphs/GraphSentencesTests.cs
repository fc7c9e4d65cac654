using System.Text.RegularExpressions;

namespace Merovane.App.Tests.Topics.Graphs;

public sealed partial class GraphSentencesTests
{
    /// <summary>Vertices, edges and distances are bold. Sentences without any are left out.</summary>
    [Theory]
    [InlineData("hs_depth_first_search", "A; A B; B D; D; D B E; E; E B F; F H; H; H F; F B; B A C; C G; G I; I; I G; G C; C A")]
    [InlineData("hs_breadth_first_search", "A; A; A B; B A E; E A; B C; C B; E F; F E; C D; D C; F; D")]
    [InlineData("SimpleDfsGraphTraversal", "A; B A; D B; D B E; E B F; H F; H A C; G C; I G; I")]
    [InlineData("SimpleBfsGraphTraversal", "A; A B D; A B D; B C; D E; C F; E F")]
    [InlineData("DetailedBfsGraphTraversal", "A; A; B A; B A D; D A; C B; E D; F C; E F; F")]
    [InlineData("hs_top_sort_bfs", """
        A; A B, C; B; C; B; B D; D; C; C D, E; D; E; D; D F; F; E; E F; F; F; A; A; A B, C; B; B; C; C; A; B; B D; D; B; C; C D, E; D; D; E; E; C; D; D F; F;
        D; E; E F; F; F; E; F
        """)]
    [InlineData("hs_minimum_spanning_tree", """
        A; A B C; A B 40; AB; A C 8; AC; A; AC; C A; C E; C E 50; CE; C; AB; B A; B D E; B D 60; BD; B E 10; CE E BE; CE BE; B; BE; E B; E F; E F 70; EF; E;
        BD; D B; D F; D F 20; EF F DF; EF DF; D; DF; F D
        """)]
    [InlineData("hs_minimum_spanning_tree_kruskal", "AC; A C; AC; A C; BE; B E; BE; B E; DF; D F; DF; D F; AB; A B; AB; A B; CE; C E; CE; BD; B D; BD; B D")]
    [InlineData("hs_dijkstra", """
        A; A; A; A; A B 4; AB 4 B A; A C 2; AC 2 C A; A; A C; C; C B 1; AC CB 3 AB 3; C D 8; AC CD 10 AD 10; C; B A; B; B D 5; AB BD 8 AD 8; B E 10;
        AB BE 13 AE 13; B; D A; D; D E 2; AD DE 10 AE 10; D F 6; AD DF 14 AF 14; D; E A; E; E F 3; AE EF 13 AF 13; E; F A; F; F; F; A F; F E; E D; D B; B C;
        C A; A F; A F; A F; A F; A F; A F
        """)]
    [InlineData("hs_bellman_ford", """
        A; A; 1; A B B; B A 5; B D D; AB BD 8 D; A C C; C A 2; C B B; AC CB 3 B; C E E; AC CE 8 E; D F F; AD DF 12 F; E F F; AE EF 9 F; 1; 2; A B B; B 3;
        B D D; AB BD 6 D; A C C; C 2; C B B; AC CB B; C E E; AC CE E; D F F; AD DF F 9; E F F; AE EF F; 2; 3; A B B; B 3; B D D; AB BD D; A C C; C 2; C B B;
        AC CB B; C E E; AC CE E; D F F; AD DF F 9; E F F; AE EF F; 3; A F; F E; E C; A A F; A F
        """)]
    public void Each_sentence_names_what_its_step_is_about(string topic, string names)
    {
        using var driver = new AppDriver();
        driver.Open(AllTopics.Get(topic));
        var lesson = driver.World.Root.Find<BaseAlgoActivity>()!;
        var named = Enumerable.Range(0, lesson.StepCount + 1).Select(lesson.BuildMessage)
            .Select(static sentence => string.Join(' ', BoldText().Matches(sentence).Select(static match => match.Groups[1].Value)));
        Assert.Equal(names.Split(';', StringSplitOptions.TrimEntries), named.Where(static bold => bold != ""));
    }

    [GeneratedRegex("<b>(.*?)</b>")]
    private static partial Regex BoldText();
}
