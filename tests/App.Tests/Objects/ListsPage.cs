namespace Merovane.App.Tests;

/// <summary>List nodes and their links, at rest and on their way; for the eye only.</summary>
internal static class ListsPage
{
    public static SceneObject Build()
    {
        var (walked, changed, doubleEnded) = (CreateRow(3), CreateRow(2), CreateRow(4));
        // A head can stand beside its list, too.
        var (head, first, second) = (new ListReference("head") { Position = (-2.2f, 0) }, new ListNode { Text = "7" }, new ListNode { Text = "4", Position = (ListRow.Distance, 0) });
        head.Next.Set(first);
        first.Next.Set(second);
        var stacked = new SceneObject { Position = Stage.ToWorld((1010, 70)), Children = [head, first, second] };
        walked.Position = Stage.ToWorld((360, 220));
        changed.Position = Stage.ToWorld((990, 330));
        doubleEnded.Position = Stage.ToWorld((460, 640));

        // Somebody walks along a list, whose last node recedes.
        Play(walked.Head.Choose(), walked.Head.Next.Highlight(), walked.Nodes[0].Choose(), walked.Nodes[0].Next.Highlight(), walked.Nodes[2].FadeTo(0.15f));
        // A new node is linked already, and stands below the others.
        var inserted = new ListNode { Text = "X" };
        Play(changed.Present(1, inserted), inserted.Next.Aim(changed.Nodes[1]));
        // A link leads over a node, and the tail swings over to another one.
        Play(doubleEnded.Nodes[1].Next.Shrink().Then(doubleEnded.Nodes[1].Next.Aim(doubleEnded.Nodes[3], overHill: 2)));
        Play(doubleEnded.Tail!.Next.Aim(doubleEnded.Nodes[2]));
        return new("Lists page") { Components = [new Backdrop { Color = Palette.Board }], Children = [stacked, walked, changed, doubleEnded] };
    }

    private static ListRow CreateRow(int count)
    {
        var row = new ListRow { Tail = new ListReference("tail", endsInside: true) };
        row.Set([.. Enumerable.Range(0, count).Select(static i => new ListNode { Text = $"{(char)('A' + i)}" })]);
        return row;
    }

    // Whatever stands on no stage yet is at its end at once.
    private static void Play(params Animation[] parts) => Animations.Together(parts).Play();
}
