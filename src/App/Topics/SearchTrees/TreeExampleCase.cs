namespace Merovane.App.Topics.SearchTrees;

/// <summary>The cases that the pages explain and the learner can play.</summary>
public enum TreeExampleCase
{
    AvlSingleRightRotation = 1,
    AvlSingleRightRotationAfterDeletion,
    AvlSingleLeftRotation,
    AvlSingleLeftRotationAfterDeletion,
    AvlLeftRightRotation,
    AvlLeftRightRotationAfterDeletion,
    AvlRightLeftRotation,
    AvlRightLeftRotationAfterDeletion,
    SingleRightRotationReparenting,
    SingleLeftRotationReparenting,
    LeftRightRotationReparenting,
    RightLeftRotationReparenting,
}
