using Merovane.App.Topics.Lessons;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.LinkedListLesson;

/// <summary>Five nodes with all that explains them: code, captions, and the printer that shows what a walk along them has found.</summary>
internal sealed class ExplainedList : LessonPicture
{
    public const int Count = 5;

    private const float Receded = 0.15f;
    private const float CaptionY = 370;

    private readonly ListRow row = new() { Position = Stage.ToWorld((667, 300)) };
    private readonly CodeSheet nodeCode = new("class Node", "    data", "    next");
    private readonly CodeSheet listCode = new("class LinkedList", "    head");
    private readonly PrinterWidget printer = new() { Position = Stage.ToWorld((667, 450)), Alpha = 0 };
    private readonly LessonPicture threads;
    private readonly LessonPicture parts;
    private readonly LessonPicture data;
    private readonly Tag end = Caption(Count - 1, "");
    private readonly LessonPicture[] next;

    public ExplainedList()
    {
        row.Set([.. "ABCDE".Select(static letter => new ListNode { Text = $"{letter}" })]);
        row.Head.Hide();
        printer.Text = Printed([""]);
        threads = new() { Children = [.. row.Nodes.Select(node => new Link(node, nodeCode) { IsDotted = true }.Object)] };
        parts = new() { Children = [Caption(0, "data", -44), Caption(0, "next", 44)] };
        data = new() { Children = [.. row.Nodes.Select(static (node, i) => Caption(i, TextLookup.Format("linked_list_data", node.Text)).Object)] };
        next = [
            .. row.Nodes.SkipLast(1).Select(static (node, i) => new LessonPicture { Children = [Caption(i, $"next: {node.Next.Target?.Text}")] }),
            // Undo must not bring back the word of another programming language.
            new() { Children = [new SceneObject("End") { IsFree = true, Children = [end] }] }];
        NameEnd();
        Object.AddAll([threads, row, parts, data, .. next, nodeCode, listCode, printer]);
    }

    public Animation ShowCode() => Together(nodeCode.FadeTo(1), threads.FadeTo(1));

    public Animation ShowData() => Together(nodeCode.Mark(1), threads.FadeTo(0), data.FadeTo(1));

    public Animation ShowParts() => Together(parts.FadeTo(1), data.FadeTo(0), nodeCode.FadeTo(0.5f));

    /// <summary>One node stands out with its link, and a caption says where that leads.</summary>
    public Animation ShowNext(int index) => Together(
        nodeCode.FadeTo(1), nodeCode.Mark(2), parts.FadeTo(0),
        Together(row.Nodes.Select((node, i) => node.FadeTo(i == index ? 1 : Receded))),
        Together(next.Select((caption, i) => caption.FadeTo(i == index ? 1 : 0))));

    /// <summary>Says what follows the last node, in the word of the learner's programming language.</summary>
    public void NameEnd() => end.Text = "next: " + TextLookup.GetForLanguage("linked_list_null", AppPrefs.GetProgrammingLanguage());

    public Animation ShowList() => Together(
        next[^1].FadeTo(0), nodeCode.Go(), listCode.Come(),
        Together(row.Nodes.Select(static node => node.FadeTo(1))));

    public Animation ShowHead() => Together(listCode.Mark(1), row.Head.Introduce(row.Nodes[0]));

    public Animation ShowPrinter() => Moves.Switch(listCode, printer);

    /// <summary>Follows the references to a node. Its value is printed when the walk has arrived there.</summary>
    public Animation WalkTo(int index)
    {
        var nodes = row.Nodes;
        var way = index == 0 ? row.Head.Choose().Then(row.Head.Next.Highlight()) : nodes[index - 1].Next.Highlight();
        return way.Then(nodes[index].Choose()).Then(() => printer.Text = Printed([.. nodes.Take(index + 1).Select(static node => node.Text)]));
    }

    private static string Printed(string[] values) => TextLookup.Format($"linked_list_print_label_{values.Length}", values);

    private static Tag Caption(int index, string text, float shift = 0) =>
        new() { Text = text, Position = Stage.ToWorld((667 + ListRow.Distance * Stage.UnitsPerWorldUnit * (index - 2) + shift, CaptionY)) };
}
