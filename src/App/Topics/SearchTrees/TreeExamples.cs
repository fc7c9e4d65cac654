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
    };
}
