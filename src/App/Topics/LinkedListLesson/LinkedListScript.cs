using Merovane.App.Topics.Lessons;
using static Merovane.App.Moves;
using static Merovane.App.StepTable;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.LinkedListLesson;

/// <summary>The steps of the lesson: what is said, and what moves to prove it.</summary>
/// <param name="operations">Gets the names of what is done to the list, each with the position from which on it is.</param>
internal sealed partial class LinkedListScript(StepTable steps, LinkedListBoard board, List<(int First, string Key)> operations)
{
    public void Write()
    {
        WriteNodes(board.Explained);
        WritePrinting(board.Explained);
        WriteAccess();
        WriteInsertion(board.Changed);
        WriteDeletion(board.Changed);
        WriteCosts(board.Costs);
        WriteTail(board.DoubleEnded);
        steps.Add(NoMessage, Switch(Rest(board.DoubleEnded, "lesson_summary_title"), board.Summary));
    }

    private void WriteNodes(ExplainedList list)
    {
        steps.Add("linked_list_node_contains", list.ShowCode());
        steps.Add("linked_list_data_character", list.ShowData());
        steps.Add("linked_list_node_x", list.ShowParts());
        for (var i = 0; i < ExplainedList.Count; i++)
            steps.Add("linked_list_next", list.ShowNext(i));
        steps.Add("linked_list_pseudocode_of_list", list.ShowList());
        steps.Add("linked_list_head", list.ShowHead());
    }

    private void WritePrinting(ExplainedList list)
    {
        steps.Add("linked_list_print_method", list.ShowPrinter());
        steps.Add("linked_list_node_A", list.WalkTo(0));
        steps.Add("linked_list_node_B", list.WalkTo(1));
        steps.Add("linked_list_node_C", list.WalkTo(2));
        steps.Add("linked_list_node_D", list.WalkTo(3));
        steps.Add("linked_list_node_E", list.WalkTo(4));
    }

    private void WriteAccess()
    {
        steps.Add("linked_list_time_complexity_first_node", Switch(board.Explained, board.AccessTime));
        steps.Add("linked_list_time_complexity_general", board.Dial.PointAt("O(n)"));
        steps.Add("linked_list_vs_array_speed", Switch(board.AccessTime, board.AccessCosts));
    }

    private void WriteCosts(CostTable costs)
    {
        operations.Add((steps.Count + 1, NoMessage));
        steps.Add("linked_list_some_conclusions", Switch(board.Changed, costs));
        steps.Add("linked_list_insertion_deletion_o1", costs.Tell(1, "time_complexity_o1"));
        steps.Add("linked_list_insertion_deletion_on", costs.Tell(2, "time_complexity_oN"));
        steps.Add("linked_list_insertion_deletion_end_on", costs.Tell(3, "time_complexity_oN"));
        steps.Add("linked_list_insertion_deletion_arrays_better_at_end", costs.GiveCupToArray(3));
        steps.Add("linked_list_insertion_deletion_lists_better_at_beginning", costs.GiveCupToList(1));
    }

    private void WriteTail(ChangedList list)
    {
        var (row, tail, previous, d, e) = (list.Row, list.Row.Tail!, list.Previous, list.D, list.E);
        var title = Rest(board.Costs, "linked_list_double_ended");
        steps.Add("linked_list_revisit", Together(Switch(title, list), list.InsertAtEnd.FadeTo(1)));
        steps.Add("linked_list_introduce_tail", Together(tail.Introduce(d), list.InsertAtEnd.FadeTo(0)));
        steps.Add("linked_list_double_ended_create_new_element", row.Present(4, e));
        steps.Add("linked_list_change_next_field_last_element", d.Next.Aim(e));
        steps.Add("linked_list_tail_updated_to_new_node", tail.Next.Aim(e).Then(row.Insert(4, e)));

        steps.Add("linked_list_double_ended_delete_at_end", list.DeleteAtEnd.FadeTo(1));
        steps.Add("linked_list_double_ended_delete_traverse",
            Together(previous.ShowAt(list.A), list.DeleteAtEnd.FadeTo(0)).Then(previous.GoTo(d)));
        steps.Add("linked_list_double_ended_delete_change_links_animation", InTurn(
            Together(previous.Hide(), d.Next.Shrink()), tail.Next.Aim(d), row.Follow(tail), e.FadeTo(0), row.Remove(e)));
    }

    /// <summary>A moment of rest: only the title of the next chapter is seen.</summary>
    private LessonTitle Rest(Component before, string titleKey)
    {
        var title = new LessonTitle(titleKey);
        board.Object.Add(title);
        operations.Add((steps.Count + 1, NoMessage));
        steps.Add(NoMessage, Switch(before, title));
        return title;
    }

    /// <summary>The same before the list changes. Then the title goes on standing above the board.</summary>
    private LessonTitle RestBefore(string operation, Component before)
    {
        var title = Rest(before, operation);
        operations.Add((steps.Count + 1, operation));
        return title;
    }
}
