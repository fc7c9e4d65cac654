using static Merovane.App.Moves;
using static Merovane.App.StepTable;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.ArrayLesson;

/// <summary>The steps of the lesson: what is said, and what moves to prove it.</summary>
internal static class ArrayScript
{
    public static Animation Write(StepTable steps, ArrayBoard board)
    {
        WriteElements(steps, board);
        WriteEmptyPlaces(steps, board);
        WriteStaticAndDynamic(steps, board);
        WriteGrowth(steps, board.GrowingArray);
        WriteCost(steps, board);
        WriteDeletingLast(steps, board);
        WriteMoving(steps, board);
        return Together(board.LinearStructures.FadeTo(1, 0.1f), board.OtherStructures.FadeTo(1, 0.1f));
    }

    private static void WriteElements(StepTable steps, ArrayBoard board)
    {
        var array = board.Array;
        steps.Add("array_ds_definition", board.OtherStructures.FadeTo(0.2f, 0.1f));
        steps.Add("array_ds_consider_array_of_integers", Together(
            board.LinearStructures.FadeTo(0, 0.1f), board.OtherStructures.FadeTo(0, 0.1f), array.FadeTo(1)));
        steps.Add("array_ds_items_called", array.ShowElements());
        steps.Add("array_ds_each_element_has_index", array.ShowIndices());
        steps.Add("array_ds_different_type", array.HideIndices().Then(array.Rewrite("a", "b", "c", "d", "e", "f", "g")));
        steps.Add("array_ds_strings", array.Rewrite("org", "net", "edu", "com", "dev", "io", "info"));
        steps.Add("array_ds_share_name", array.ShowName());
        for (var i = 0; i < Rows.Count; i++)
            steps.Add("array_ds_access_by_index", array.Access(i));
        steps.Add("array_ds_ram_access", array.Jump());
        steps.Add("array_ds_access_speed_to_any_element", Switch(array, board.Dial));
        steps.Add(NoMessage, Switch(board.Dial, board.Purpose));
    }

    private static void WriteEmptyPlaces(StepTable steps, ArrayBoard board)
    {
        var places = board.EmptyPlaces;
        steps.Add("array_ds_uninitialized_array_null", Switch(board.Purpose, places));
        steps.Add("array_ds_java_zeros", places.ShowZeros());
        steps.Add("array_ds_empty_elements", places.SinkZeros());
        steps.Add("array_ds_partially_initialized", places.FillPartly());
        steps.Add("array_ds_size_declared_number", places.ShowSize());
    }

    private static void WriteStaticAndDynamic(StepTable steps, ArrayBoard board)
    {
        var phone = board.Phone;
        steps.Add("array_ds_static_dynamic", Switch(board.EmptyPlaces, board.StaticAndDynamic));
        steps.Add("array_ds_planets", Switch(board.StaticAndDynamic, board.Planets));
        steps.Add(NoMessage, Switch(board.Planets, phone));
        steps.Add("array_ds_short_array", phone.ShowShortArray());
        steps.Add("array_ds_try_to_access_out_index", phone.ShowError());
        steps.Add("array_ds_waste_memory", phone.ShowLongArray());
        steps.Add(NoMessage, phone.ShowDynamicArray());
        steps.Add(NoMessage, Switch(phone, board.HowToGrow));
        steps.Add("array_ds_dynamic_array_size", Switch(board.HowToGrow, board.SizeAndCapacity));
        steps.Add("array_ds_dynamic_array_capacity", board.SizeAndCapacity.ShowCapacity());
        steps.Add("array_ds_dynamic_array_possible_implementation", Switch(board.SizeAndCapacity, board.GrowingArray));
    }

    private static void WriteGrowth(StepTable steps, GrowingArray array)
    {
        steps.Add("array_ds_suppose_we_want_to_add_two_more_values", array.ShowEAndF());
        steps.Add("array_ds_added_e", array.AddE());
        steps.Add("array_ds_no_room_for_f", array.TryToAddF());
        steps.Add("array_ds_when_array_full", array.ShowNewArray());
        for (var i = 0; i < 5; i++)
            steps.Add("array_ds_all_values_copied", array.Copy(i));
        steps.Add("array_ds_process_repeat", array.ReplaceOldArray());
    }

    private static void WriteCost(StepTable steps, ArrayBoard board)
    {
        var chart = board.GrowthCost;
        steps.Add("array_ds_time_complexity_with_copying", Switch(board.GrowingArray, chart));
        steps.Add("array_ds_cost_can_be_improved", chart.ShowArrowsDown());
        steps.Add("array_ds_copy_operations_log2n", chart.ShowCurve());
        steps.Add("array_ds_resizing_less_often", chart.ShowGuides());
        steps.Add("array_ds_apply_amortized_analysis", chart.ShowSharedCost());
    }

    private static void WriteDeletingLast(StepTable steps, ArrayBoard board)
    {
        steps.Add("array_ds_delete_at_the_end_1", Switch(board.GrowthCost, board.Halving));
        steps.Add("array_ds_delete_at_the_end_2", Switch(board.Halving, board.DeletingLast));
        steps.Add(NoMessage, Switch(board.DeletingLast, board.Examples));
    }

    private static void WriteMoving(StepTable steps, ArrayBoard board)
    {
        var front = board.Front;
        steps.Add("array_ds_inserting_and_deleting_beginning_middle", Together(
            Switch(board.Examples, front), front.InsertSign.FadeTo(1), front.DeleteSign.FadeTo(1)));
        steps.Add("array_ds_insert_at_beginning", front.Insert());
        steps.Add("array_ds_delete_from_beginning", front.Delete());
        steps.Add("array_ds_arbitrary_index", Together(
            Switch(front, board.Anywhere), front.InsertSign.FadeTo(0), front.DeleteSign.FadeTo(0)));
        steps.Add("array_ds_free_space_is_need", Switch(board.Anywhere, board.Full));
        steps.Add("array_ds_insertion_deletion_time_complexity", Switch(board.Full, board.MovingCost));
        steps.Add(NoMessage, Switch(board.MovingCost, board.SummaryTitle));
        steps.Add(NoMessage, Switch(board.SummaryTitle, board.Summary));
    }
}
