using static Merovane.App.Topics.SearchTrees.TreeExampleCase;

namespace Merovane.App.Topics.SearchTrees;

/// <summary>The examples that the pages offer.</summary>
public static class TreeExamples
{
    public static readonly IReadOnlyDictionary<TreeExampleCase, TreeExample> All = new Dictionary<TreeExampleCase, TreeExample>
    {
        [AvlSingleRightRotation] = new("tree_avl_info_rotation_single_right_rotation_subtitle", [30, 8, 79, 0, 17, 49, 90, 4, 15, 53]) { ToInsert = 10 },
        [AvlSingleRightRotationAfterDeletion] = new("tree_avl_info_rotation_single_right_rotation_after_deletion_subtitle", [30, 8, 79, 0, 17, 49, 89, 90, 4, 15, 18, 50, 53, 10, 51]) { ToDelete = 18 },
        [AvlSingleLeftRotation] = new("tree_avl_info_rotation_single_left_rotation_subtitle", [57, 34, 66, 7, 50, 79, 18, 49]) { ToInsert = 80 },
        [AvlSingleLeftRotationAfterDeletion] = new("tree_avl_info_rotation_single_left_rotation_after_deletion_subtitle", [57, 34, 66, 7, 50, 60, 79, 18, 49, 80]) { ToDelete = 60 },
        [AvlLeftRightRotation] = new("tree_avl_info_rotation_left_right_rotation_subtitle", [44, 7, 61, 5, 52, 63, 48, 54]) { ToInsert = 6 },
        [AvlLeftRightRotationAfterDeletion] = new("tree_avl_info_rotation_left_right_rotation_after_deletion_subtitle", [44, 7, 61, 5, 10, 52, 63, 6, 48, 54]) { ToDelete = 10 },
        [AvlRightLeftRotation] = new("tree_avl_info_rotation_right_left_rotation_subtitle", [50, 19, 89, 36, 74, 98, 99]) { ToInsert = 22 },
        [AvlRightLeftRotationAfterDeletion] = new("tree_avl_info_rotation_right_left_rotation_after_deletion_subtitle", [50, 19, 89, 4, 36, 74, 98, 22, 99]) { ToDelete = 4 },
        [SingleRightRotationReparenting] = new("tree_avl_info_reparenting_examples_1_subtitle", [63, 42, 88, 21, 56, 82, 89, 14, 33, 45, 57]) { ToInsert = 1 },
        [SingleLeftRotationReparenting] = new("tree_avl_info_reparenting_examples_2_subtitle", [63, 42, 88, 21, 56, 82, 91, 71, 83, 89, 92]) { ToInsert = 99 },
        [LeftRightRotationReparenting] = new("tree_avl_info_reparenting_examples_3_subtitle", [63, 42, 88, 21, 56, 82, 89, 14, 33, 45, 57]) { ToInsert = 58 },
        [RightLeftRotationReparenting] = new("tree_avl_info_reparenting_examples_4_subtitle", [63, 42, 88, 21, 56, 82, 91, 71, 83, 89, 92]) { ToInsert = 76 },

        [InsertCase1] = new("tree_rb_fix_insert_case_1_button_subtitle", [77, 14, 93, 5, 32, 87, 99, 1, 6, 80, 90]) { ToInsert = 79 },
        [InsertCase2] = new("tree_rb_fix_insert_case_2_button_subtitle", [19, 14, 28, 1, 16, 24]) { ToInsert = 25 },
        [InsertCase3] = new("tree_rb_fix_insert_case_3_button_subtitle", [19, 14, 28, 1, 16, 24]) { ToInsert = 20 },
        [InsertAdditionalCase13] = new("tree_rb_fix_insert_case_1_3_button_subtitle", [25, 15, 56, 5, 34, 86, 48, 63, 89]) { ToInsert = 98 },
        [InsertAdditionalCase123] = new("tree_rb_fix_insert_case_1_2_3_button_subtitle", [58, 21, 84, 78, 85, 64, 82]) { ToInsert = 66 },
        [InsertAdditionalCase113] = new("tree_rb_fix_insert_case_1_1_3_button_subtitle", [41, 69, 24, 25, 64, 53, 52, 99, 79, 83, 38, 8, 37, 60, 28, 61, 14, 39, 40, 63, 59, 55, 70, 19, 5, 0, 26, 97, 31, 65, 49, 74]) { ToInsert = 7 },
        [EasyFixDeleteCase1] = new("tree_rb_easy_fix_delete_case_1_button_subtitle", [71, 24, 84, 16, 49, 83, 98, 14, 23, 51]) { ToDelete = 49 },
        [EasyFixDeleteCase21] = new("tree_rb_easy_fix_delete_case_2_1_button_subtitle", [44, 29, 55, 8, 34, 54, 73, 2, 16, 48, 64, 85, 90]) { ToDelete = 55, Deleted = [64, 73] },
        [EasyFixDeleteCase22] = new("tree_rb_easy_fix_delete_case_2_2_button_subtitle", [27, 15, 45, 14, 21, 37, 48, 29, 44, 82]) { ToDelete = 27, Deleted = [29] },
        [EasyFixDeleteCase31] = new("tree_rb_easy_fix_delete_case_3_1_button_subtitle", [80, 22, 86, 13, 38, 89, 9, 19, 30, 76]) { ToDelete = 38 },
        [EasyFixDeleteCase32] = new("tree_rb_easy_fix_delete_case_3_2_button_subtitle", [27, 11, 43, 6, 14, 35, 58, 3, 10, 33, 39, 51, 74, 31]) { ToDelete = 43, Deleted = [3, 10, 31] },
        [EasyFixDeleteCase41] = new("tree_rb_easy_fix_delete_case_4_1_button_subtitle", [53, 50, 80, 66, 84, 99]) { ToDelete = 80 },
        [EasyFixDeleteCase42] = new("tree_rb_easy_fix_delete_case_4_2_button_subtitle", [83, 52, 87, 50, 66, 84, 99, 36, 51, 64, 72, 91, 39, 65, 68, 75, 70]) { ToDelete = 52 },
        [DeleteCase1] = new("tree_rb_fix_delete_case_1_button_subtitle", [56, 25, 68, 15, 34, 5]) { ToDelete = 68 },
        [DeleteCase2] = new("tree_rb_fix_delete_case_2_button_subtitle", [43, 27, 58, 11, 35, 51, 74, 6, 14, 33, 39, 10, 41]) { ToDelete = 33, Deleted = [41] },
        [DeleteCase3A] = new("tree_rb_fix_delete_case_3a_button_subtitle", [49, 33, 62, 12, 46, 60, 88, 34, 61, 65]) { ToDelete = 60, Deleted = [61] },
        [DeleteCase3B] = new("tree_rb_fix_delete_case_3b_button_subtitle", [49, 33, 62, 12, 46, 60, 88, 34, 61, 65]) { ToDelete = 88, Deleted = [65] },
        [DeleteCase4A] = new("tree_rb_fix_delete_case_4a_button_subtitle", [49, 33, 60, 12, 46, 52, 70, 34, 78]) { ToDelete = 52 },
        [DeleteCase4B] = new("tree_rb_fix_delete_case_4b_button_subtitle", [49, 33, 60, 12, 46, 52, 70, 34, 50]) { ToDelete = 70 },
        [DeleteCase12] = new("tree_rb_fix_delete_case_1_2_button_subtitle", [35, 26, 77, 6, 30, 68, 89, 4, 24, 46, 76, 84, 95, 19]) { ToDelete = 30, Deleted = [19] },
        [DeleteCase134] = new("tree_rb_fix_delete_case_1_3_4_button_subtitle", [47, 13, 70, 5, 29, 55, 73, 0, 19, 36, 52, 60, 80, 38, 68]) { ToDelete = 73, Deleted = [80] },
        [DeleteCase14] = new("tree_rb_fix_delete_case_1_4_button_subtitle", [54, 16, 74, 13, 35, 58, 96, 20, 53, 70, 91, 99, 21, 88]) { ToDelete = 13 },
        [DeleteCase22] = new("tree_rb_fix_delete_case_2_2_button_subtitle", [55, 42, 90, 25, 45, 65, 96, 3, 30, 43, 49, 58, 68, 93, 99, 2, 20, 46, 53, 56, 64, 66, 97, 9, 22, 63]) { ToDelete = 30, Deleted = [63, 58, 46, 53, 56, 66, 97, 9, 22, 3, 2] },
        [DeleteCase234] = new("tree_rb_fix_delete_case_2_3_4_button_subtitle", [47, 13, 70, 5, 29, 68, 73, 0, 19, 36, 38, 16, 25, 27]) { ToDelete = 36, Deleted = [68, 73, 38] },
        [DeleteCase24] = new("tree_rb_fix_delete_case_2_4_button_subtitle", [42, 20, 63, 6, 23, 57, 80, 65, 90, 68, 38, 22, 81, 91, 83]) { ToDelete = 42, Deleted = [38, 20, 23, 6, 68] },
    };

    /// <summary>The button that a page has for a case.</summary>
    public static PanelElement Example(TreeExampleCase example) => WorkedExample.Button(TextLookup.GetPlain(All[example].TitleKey), All[example]);
}
