using static Merovane.App.PanelElement;
using static Merovane.App.Topics.SearchTrees.TreeExampleCase;
using static Merovane.App.Topics.SearchTrees.TreeExamples;

namespace Merovane.App.Topics.SearchTrees;

/// <summary>What the info dialog and the code view explain about red-black trees, and the pages of their cases.</summary>
public static class RedBlackPages
{
    private static readonly string[][] InsertionCases = [["G# P+ U+ C+", "G+ P# U# C+"], ["G# P+ U# - C+", "G# C+ U# P+"], ["G# P+ U# C+", "P# C+ G+ - - - U#"]];

    // P may have either colour where it is white.
    private static readonly string[][] DeletionCases =
        [["P# C# S+ - - 1# 2#", "S# P+ 2# C# 1#"], ["P C# S# - - 1# 2#", "P C# S+ - - 1# 2#"], ["P C# S# - - 1+", "P C# 1# - - - S+"], ["P C# S# - - - 1+", "S P# 1# C#"]];

    public static IReadOnlyList<InfoTab> CreateInfo() =>
    [
        new(TextLookup.GetPlain("tree_info_dialog_tab_name_1"), CheckTheCodeContent.InDialog(CodeTopic.RedBlack,
            Title("rb_info_rules_title"),
            Text("rb_info_rules"),
            Text("rb_info_rule_1"),
            Text("rb_info_rule_2"),
            Text("rb_info_rule_3"),
            Trees("50# 27+ 71# 14# 38#"),
            Title("rb_info_height_title"),
            Text("rb_info_height"),
            Note("rb_info_height_note"),
            Title("rb_info_compare_title"),
            Text("rb_info_compare"))),
        new(TextLookup.GetPlain("tree_info_dialog_tab_name_2"),
            CheckTheCodeContent.InDialog(CodeTopic.RedBlack,
                Title("rb_info_insert_title"),
                Text("rb_info_insert"),
                Text("rb_info_insert_repair"),
                Trees(InsertionCases[0][0], InsertionCases[1][0], InsertionCases[2][0]),
                Text("rb_info_insert_cases"),
                Snippet(3)),
            CheckTheCodeContent.InDialog(CodeTopic.RedBlack,
                Title("avl_info_examples_title"),
                Text("rb_info_examples"),
                Example(InsertCase1), Example(InsertCase2), Example(InsertCase3),
                Example(InsertAdditionalCase13), Example(InsertAdditionalCase123), Example(InsertAdditionalCase113))),
        new(TextLookup.GetPlain("tree_info_dialog_tab_name_3"),
            CheckTheCodeContent.InDialog(CodeTopic.RedBlack,
                Title("rb_info_delete_title"),
                Text("rb_info_delete"),
                Text("rb_info_delete_red"),
                Text("rb_info_delete_black"),
                Snippet(4)),
            CheckTheCodeContent.InDialog(CodeTopic.RedBlack,
                Title("avl_info_examples_title"),
                Text("rb_info_delete_names"),
                Text("rb_info_delete_examples"),
                Example(EasyFixDeleteCase1), Example(EasyFixDeleteCase21), Example(EasyFixDeleteCase22), Example(EasyFixDeleteCase31),
                Example(EasyFixDeleteCase32), Example(EasyFixDeleteCase41), Example(EasyFixDeleteCase42))),
        new(TextLookup.GetPlain("tree_info_dialog_tab_name_4"),
            CheckTheCodeContent.InDialog(CodeTopic.RedBlack,
                Title("rb_info_fix_title"),
                Text("rb_info_fix"),
                Trees("P C# S - - 1 2"),
                Text("rb_info_fix_cases"),
                Text("rb_info_fix_case_1"),
                Text("rb_info_fix_case_2"),
                Text("rb_info_fix_case_3"),
                Text("rb_info_fix_case_4"),
                Text("rb_info_fix_order"),
                Snippet(5)),
            CheckTheCodeContent.InDialog(CodeTopic.RedBlack,
                Title("avl_info_examples_title"),
                Text("avl_info_delete_examples"),
                Example(DeleteCase1), Example(DeleteCase2), Example(DeleteCase3A), Example(DeleteCase3B), Example(DeleteCase4A), Example(DeleteCase4B),
                Example(DeleteCase12), Example(DeleteCase134), Example(DeleteCase14), Example(DeleteCase22), Example(DeleteCase234), Example(DeleteCase24))),
    ];

    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.RedBlack,
        Title("game_title_red_black_insert_delete"),
        Text("rb_code_node"), Snippet(1),
        Text("rb_code_insert"), Method(2),
        Text("rb_code_repair_insertion"), Method(3),
        Text("rb_code_delete"), Method(4),
        Text("rb_code_repair_deletion"), Method(5),
        Text("rb_code_rotate"), Method(6),
        Text("rb_code_links"), Method(7));

    /// <summary>The page of one case, for the panel that its number opens.</summary>
    public static CheckTheCodeContent CreateFixCase(bool isInsertion, int number)
    {
        var key = isInsertion ? $"rb_case_insert_{number}" : $"rb_case_delete_{number}";
        return CheckTheCodeContent.InNote(null,
            Title(key + "_title"), Text(key), Trees((isInsertion ? InsertionCases : DeletionCases)[number - 1]), Text(key + "_result"));
    }
}
