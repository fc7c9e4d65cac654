using Merovane.App.Topics.Lessons;
using static Merovane.App.Moves;
using static Merovane.App.StepTable;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.StackLesson;

/// <summary>The steps of the lesson: what is said, and what moves to prove it.</summary>
/// <param name="chapters">Gets the names of the examples, each with the position from which on it is shown.</param>
/// <param name="notes">Gets what there is to read beside them.</param>
internal sealed class StackScript(StepTable steps, StackBoard board, List<(int First, string Key)> chapters, List<LessonNote> notes)
{
    public Animation Write()
    {
        steps.Add(NoMessage, Together(board.Toy.Hide(), board.Usage.FadeTo(1)));
        WriteBrowser();
        WriteBrackets();
        WriteBuilding();
        steps.Add(NoMessage, Switch(board.Storage, board.SummaryTitle));
        steps.Add(NoMessage, Switch(board.SummaryTitle, board.Summary));
        return board.Toy.Show();
    }

    private void Begin(string chapter) => chapters.Add((steps.Count + 1, chapter));

    private void WriteBrowser()
    {
        var browser = board.Browser;
        Begin("stack_name_browser");
        steps.Add("stack_implement_back_button", Switch(board.Usage, browser));
        steps.Add("stack_keep_prev_addresses", browser.ShowAddress());
        steps.Add("stack_load_page_1", browser.Open(0));
        steps.Add("stack_load_page_2", browser.Open(1));
        steps.Add("stack_push_page_2_to_stack", browser.Open(2));
        steps.Add("stack_click_back_button", browser.GoBackFrom(2));
        steps.Add("stack_click_back_button", browser.GoBackFrom(1));
    }

    private void WriteBrackets()
    {
        Begin("stack_name_brackets");
        steps.Add("stack_balance_parentheses_explanation", Switch(board.Browser, board.Balanced));
        foreach (var (index, reading) in board.Balanced.Read().Index())
            if (index == 0)
                steps.Add("stack_push_open_parenthesis", reading);
            else
                steps.Add(reading);
        steps.Add("stack_push_balanced_parenthesis", board.Balanced.ShowVerdict());

        steps.Add("stack_balance_parentheses_second_example", Switch(board.Balanced, board.Unbalanced));
        foreach (var reading in board.Unbalanced.Read())
            steps.Add(reading);
        steps.Add("stack_push_not_balanced_parenthesis", board.Unbalanced.ShowVerdict());
        Begin(NoMessage);
        steps.Add(NoMessage, Switch(board.Unbalanced, board.Building));
    }

    private void WriteBuilding()
    {
        var storage = board.Storage;
        Begin("stack_name_array");
        steps.Add("stack_implementation_using_array", Switch(board.Building, storage));
        for (var i = 0; i < 4; i++)
            steps.Add("stack_array_insert_at_end", storage.PushOnArray());
        for (var i = 0; i < 2; i++)
            steps.Add("stack_array_pop", storage.PopFromArray());

        Begin("stack_name_list");
        var first = steps.Count + 1;
        steps.Add("stack_linked_list_top_first_node", storage.ShowList());
        steps.Add("stack_linked_list_push_pop", storage.PushOnList());
        steps.Add(storage.PushOnList());
        steps.Add(storage.PopFromList());
        steps.Add(storage.PopFromList());
        notes.Add(LessonNote.Page(first, steps.Count, StackPages.CreateHeadNote));
        Begin(NoMessage);
    }
}
