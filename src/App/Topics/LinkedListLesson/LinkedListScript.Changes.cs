using static Merovane.App.Moves;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.LinkedListLesson;

// A, C and E come to B and D, and go again in another order.
internal sealed partial class LinkedListScript
{
    private void WriteInsertion(ChangedList list)
    {
        var (row, previous) = (list.Row, list.Previous);
        var (a, b, c, d, e) = (list.A, list.B, list.C, list.D, list.E);

        var title = RestBefore("linked_list_insert_at_beginning", board.AccessCosts);
        steps.Add("linked_list_want_to_add_to_the_front", Together(Switch(title, list), list.InsertAtBeginning.FadeTo(1)));
        steps.Add("linked_list_create_node_x", ["A"], Together(row.Present(0, a), list.InsertAtBeginning.FadeTo(0)));
        steps.Add("linked_list_reference_to_the_first_node", ["A", "B"], a.Next.Aim(b));
        steps.Add("linked_list_head_refer_to_new_node", ["A"], row.Head.Next.Aim(a).Then(row.Insert(0, a)));

        title = RestBefore("linked_list_insert_in_middle", list);
        steps.Add("linked_list_want_insert_in_middle", ["B"], Together(Switch(title, list), list.InsertInMiddle.FadeTo(1)));
        steps.Add("linked_list_find_node_right_after", ["B"], Together(previous.ShowAt(a), list.InsertInMiddle.FadeTo(0)));
        steps.Add("linked_list_predecessor_found", ["B"], previous.GoTo(b));
        steps.Add("linked_list_create_node_c", ["C"], row.Present(2, c));
        steps.Add("linked_list_node_c_refer_same_node_as_predecessor", ["C"], c.Next.Aim(d));
        steps.Add("linked_list_all_that_remains_for_us", ["C"], Together(previous.Hide(), b.Next.Aim(c).Then(row.Insert(2, c))));

        title = RestBefore("linked_list_insert_at_end", list);
        steps.Add("linked_list_lets_add_new_node_to_end", Together(Switch(title, list), list.InsertAtEnd.FadeTo(1)));
        steps.Add("linked_list_find_next_eq_null", Together(previous.ShowAt(a), list.InsertAtEnd.FadeTo(0)));
        steps.Add("linked_list_condition_next_eq_null_not_met", previous.GoTo(b));
        steps.Add("linked_list_condition_next_eq_null_not_met", previous.GoTo(c));
        steps.Add("linked_list_last_node_condition_met", ["D"], previous.GoTo(d));
        steps.Add("linked_list_create_new_node_e", ["E"], row.Present(4, e));
        steps.Add("linked_list_insert_at_end_last_step", ["E"], Together(previous.Hide(), d.Next.Aim(e).Then(row.Insert(4, e))));
    }

    private void WriteDeletion(ChangedList list)
    {
        var row = list.Row;
        var (a, b, c, d, e) = (list.A, list.B, list.C, list.D, list.E);

        var title = RestBefore("linked_list_delete_at_end", list);
        steps.Add("linked_list_move_on_to_removing", Together(Switch(title, list), list.DeleteAtEnd.FadeTo(1)));
        steps.Add("linked_list_delete_last_two_markers", Together(list.ShowMarkers(a, b), list.DeleteAtEnd.FadeTo(0)));
        steps.Add("linked_list_delete_last_2_marker_shift_right", list.WalkTo(b, c));
        steps.Add("linked_list_delete_last_2_marker_shift_right", list.WalkTo(c, d));
        steps.Add("linked_list_delete_last_condition_met", list.WalkTo(d, e));
        steps.Add("linked_list_delete_last_next_null", d.Next.Shrink());
        steps.Add("linked_list_absence_reference_last_node", ["E"], Together(list.HideMarkers(), e.FadeTo(0).Then(row.Remove(e))));

        title = RestBefore("linked_list_delete_in_middle", list);
        steps.Add("linked_list_lets_remove_in_middle", ["C"], Together(Switch(title, list), list.DeleteInMiddle.FadeTo(1)));
        steps.Add("linked_list_remove_middle_2_markers", ["C"], Together(list.ShowMarkers(a, b), list.DeleteInMiddle.FadeTo(0)));
        steps.Add("linked_list_remove_middle_node_found", ["C"], list.WalkTo(b, c));
        steps.Add("linked_list_remove_middle_change_reference", ["B", "C"], b.Next.Shrink().Then(b.Next.Aim(d, overHill: 2)));
        steps.Add("linked_list_remove_middle_considered_removed", ["C"],
            Together(list.HideMarkers(), InTurn(c.FadeTo(0), b.Next.Flatten(), row.Remove(c))));

        title = RestBefore("linked_list_delete_at_beginning", list);
        steps.Add("linked_list_remove_first_it_is_time", Together(Switch(title, list), list.DeleteAtBeginning.FadeTo(1)));
        steps.Add("linked_list_remove_first_change_head",
            Together(list.DeleteAtBeginning.FadeTo(0), row.Head.Next.Aim(b).Then(row.Follow(row.Head))));
        steps.Add("linked_list_remove_first_no_links", a.FadeTo(0).Then(row.Remove(a)));
    }
}
