using static Merovane.App.PanelElement;

namespace Merovane.App.Topics.Sorting;

/// <summary>What the info dialog and the code view explain about quick sort.</summary>
public static class QuickSortPages
{
    public static IReadOnlyList<InfoTab> CreateInfo() =>
    [
        new(TextLookup.Get("quick_info_tab_name"),
            Page(
                Title("quick_info_idea_title"),
                Text("quick_info_idea"),
                Values("5 2 1 4 0 6 3*", "2 1 0 | 3! | 5 6 4"),
                Text("quick_info_idea_result"),
                Values("2 1 0* | 3! | 5 6 4*", "0! | 1 2* | 3! | 4! | 6 5*", "0! 1! 2! 3! 4! 5! 6!"),
                SnippetNoSyntax(1),
                Text("quick_info_idea_end"),
                Snippet(1)),
            Page(
                Title("quick_info_lomuto_title"),
                Text("quick_info_lomuto"),
                Values("2 1 | 5:i 4 | 0:j 6 | 3*"),
                Text("quick_info_lomuto_groups"),
                SnippetNoSyntax(2),
                Snippet(2),
                Text("quick_info_lomuto_end"),
                SnippetNoSyntax(3)),
            Page(
                Title("quick_info_cost_title"),
                Text("quick_info_cost"),
                Text("quick_info_cost_worst"),
                Note("quick_info_cost_note"))),
        new(TextLookup.Get("quick_additional_tab_name"),
            Page(
                Title("quick_info_hoare_title"),
                Text("quick_info_hoare"),
                Values("5*:i 2 1 4 0 6 3*:j", "3:i 2 1 4 0 6 5:j"),
                SnippetNoSyntax(4),
                Text("quick_info_hoare_split"),
                Values("3 2 1 4 0:j | 6:i 5"),
                Text("quick_info_hoare_end"),
                SnippetNoSyntax(5),
                Snippet(4)),
            Page(
                Title("quick_info_schemes_title"),
                Text("quick_info_schemes"),
                Snippet(3),
                Text("quick_info_schemes_compare"),
                Note("quick_info_schemes_note"))),
    ];

    public static CheckTheCodeContent CreateCode() => CheckTheCodeContent.InCodeView(CodeTopic.QuickSort,
        Title("quick_code_lomuto_title"),
        Text("quick_code_sort"),
        Snippet(1),
        Text("quick_code_lomuto"),
        Snippet(2),
        Title("quick_code_hoare_title"),
        Text("quick_code_hoare_sort"),
        Snippet(3),
        Text("quick_code_hoare"),
        Snippet(4),
        Title("quick_code_swap_title"),
        Text("sort_code_swap"),
        Snippet(5));

    private static CheckTheCodeContent Page(params PanelElement[] elements) => CheckTheCodeContent.InDialog(CodeTopic.QuickSort, PseudoCodeTopic.QuickSort, elements);
}
