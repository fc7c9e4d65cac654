using Merovane.App.Topics.Graphs;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.ShortestPaths;

/// <summary>The steps of Dijkstra's algorithm: a vertex is taken, the ways over it are compared with those in the table, then the nearest vertex left is next.</summary>
public static class DijkstraSteps
{
    private const float MarkTime = 0.2f;

    private static readonly NodeLook Done = NodeLook.Plain with { Badge = Badge.Settled };

    public static void Write(ShortestPathBoard board, StepTable steps)
    {
        var (picture, graph, table, start, end) = (board.Picture, board.Graph, board.Table, board.Start, board.End);

        steps.Add("dijkstra_action_show_table", [Name(start)], table.Show());

        var path = Dijkstra.FindPath(graph, start, end,
            onTake: (vertex, neighbours) =>
            {
                steps.Add(vertex == start ? "dijkstra_action_inspect_vertex" : "dijkstra_action_inspect_vertex_1", [Name(vertex)],
                    Together(picture.Flag(vertex), picture.Pulse(null), table.PointAtNone()));

                steps.Add(
                    vertex == start ? "dijkstra_action_investigate_neighbours"
                    : neighbours.Count > 0 ? "dijkstra_action_investigate_neighbours_1"
                    : graph.EdgesOf(vertex).Any() ? "dijkstra_action_investigate_neighbours_2"
                    : "dijkstra_action_investigate_neighbours_3", [Name(vertex)],
                    picture.Focus(other => other == vertex || neighbours.Contains(other), edge => edge.From == vertex && neighbours.Contains(edge.To)));
            },

            onCheck: check =>
            {
                steps.Add("dijkstra_action_select_edge", [Name(check.Edge.From), Name(check.Edge.To), check.Edge.Weight],
                    picture.Highlight(check.Edge));

                var (key, arguments) = Judge(check);
                steps.Add(key, arguments, table.Write(check));
            },

            onLeave: (vertex, next) =>
            {
                steps.Add("dijkstra_action_vertex_is_inspected", [Name(vertex)], Together(
                    picture[vertex].ChangeLook(Done, MarkTime), table.Mark(vertex), board.Legend.FadeTo(1, MarkTime),
                    picture.FocusOnAll(), picture.Flag(null), picture.Highlight(null), table.PointAtNone()));

                if (next is { } nearest)
                    steps.Add(vertex == start ? "dijkstra_action_vertex_show_next_vertex" : "dijkstra_action_vertex_show_next_vertex_1", [Name(nearest), Name(start)],
                        Together(picture.Pulse(nearest), table.PointAt(nearest, TextLookup.Get("sort_caption_minimum"))));
            });

        steps.Add("dijkstra_action_build_short_path", [Name(start), Name(end)], Together(
            [.. Enumerable.Range(0, graph.Count).Select(vertex => picture[vertex].ChangeLook(NodeLook.Plain, MarkTime)),
            table.RemoveMarks(), board.Legend.FadeTo(0, MarkTime), board.Reader.Show()]));

        for (var i = path.Count - 1; i > 0; i--)
            steps.Add("dijkstra_action_preceding_vertex", [Name(path[i]), Name(path[i - 1])], board.Reader.Read(path, i));

        foreach (var vertex in path)
            steps.Add(vertex == end ? "dijkstra_action_last_step" : "dijkstra_action_draw_path", [Name(start), Name(end)], board.Path.GoTo(picture[vertex]));

        string Name(params int[] vertices) => string.Concat(vertices.Select(graph.LetterOf));

        (string Key, object[] Arguments) Judge(EdgeCheck check)
        {
            var (from, to, weight) = check.Edge;
            if (from == start)
                return ("dijkstra_action_put_distance_in_table", [Name(from, to), check.NewDistance, Name(from), Name(to)]);
            if (!check.IsShorter)
                return ("dijkstra_action_put_distance_in_table_5", [Name(start, to), Name(check.Predecessor!.Value), check.NewDistance, Name(from), Name(to),
                    $"{check.DistanceOfStart} + {weight} = {check.DistanceOfStart + weight}", Name(start, from), Name(from, to)]);
            return (check.OldDistance < KnownPaths.Infinity ? "dijkstra_action_put_distance_in_table_2" : "dijkstra_action_put_distance_in_table_3",
                [Name(from, to), Name(start, to), check.NewDistance, Name(start, from), check.DistanceOfStart, weight]);
        }
    }
}
