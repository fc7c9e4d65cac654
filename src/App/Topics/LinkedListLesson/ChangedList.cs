using Merovane.App.Topics.Lessons;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.LinkedListLesson;

/// <summary>A list that grows and shrinks, with signs that say where, and markers for whoever walks along it.</summary>
internal sealed class ChangedList : LessonPicture
{
    private const float InsertY = 375;
    private const float DeleteY = 222;

    /// <param name="hasTail">Such a list begins with A to D, the other one with B and D.</param>
    public ChangedList(bool hasTail)
    {
        Row = new ListRow { Position = Stage.ToWorld((667, 300)), Tail = hasTail ? new ListReference("tail", endsInside: true) : null };
        Row.Set(hasTail ? [A, B, C, D] : [B, D]);
        Row.Tail?.Hide();
        Object.AddAll([Row, InsertAtBeginning, InsertInMiddle, InsertAtEnd, DeleteAtBeginning, DeleteInMiddle, DeleteAtEnd, Previous, Current]);
    }

    public ListNode A { get; } = new() { Text = "A" };
    public ListNode B { get; } = new() { Text = "B" };
    public ListNode C { get; } = new() { Text = "C" };
    public ListNode D { get; } = new() { Text = "D" };
    public ListNode E { get; } = new() { Text = "E" };

    public ListRow Row { get; }

    public NodeMarker Previous { get; } = new("linked_list_marker_previous");

    public NodeMarker Current { get; } = new("linked_list_marker_current");

    // Three places are enough: whenever somebody points at the list, its ends or its middle lie there.
    public LessonSign InsertAtBeginning { get; } = new(isDelete: false, (461, InsertY));
    public LessonSign InsertInMiddle { get; } = new(isDelete: false, (770, InsertY));
    public LessonSign InsertAtEnd { get; } = new(isDelete: false, (1080, InsertY));
    public LessonSign DeleteAtBeginning { get; } = new(isDelete: true, (461, DeleteY));
    public LessonSign DeleteInMiddle { get; } = new(isDelete: true, (770, DeleteY));
    public LessonSign DeleteAtEnd { get; } = new(isDelete: true, (1080, DeleteY));

    public Animation ShowMarkers(ListNode previous, ListNode current) => Together(Previous.ShowAt(previous), Current.ShowAt(current));

    /// <summary>Both markers walk on, the front one first.</summary>
    public Animation WalkTo(ListNode previous, ListNode current) => Together(Current.GoTo(current), Previous.GoTo(previous, 0.2f));

    public Animation HideMarkers() => Together(Previous.Hide(), Current.Hide());
}
