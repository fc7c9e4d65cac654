using Merovane.App.Topics.Graphs;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.ShortestPaths;

/// <summary>The steps of Dijkstra's algorithm: a vertex is taken, the ways over it are compared with those in the table, then the nearest vertex left is next.</summary>
public static class DijkstraSteps
{
    public static void Write(ShortestPathBoard board, StepTable steps)
    {
        var (picture, graph, table, start, end) = (board.Picture, board.Graph, board.Table, board.Start, board.End);

        steps.Add("dijkstra_action_show_table", [graph[start]], table.Show());

        var path = Dijkstra.FindPath(graph, start, end,
            onTake: (vertex, neighbours) =>
            {
                steps.Add(vertex == start ? "dijkstra_action_inspect_vertex" : "dijkstra_action_inspect_vertex_1", [graph[vertex]],
                    Together(picture.Flag(vertex), picture.Pulse(null), table.PointAtNone()));

                steps.Add(
                    vertex == start ? "dijkstra_action_investigate_neighbours"
                    : neighbours.Count > 0 ? "dijkstra_action_investigate_neighbours_1"
                    : graph.EdgesOf(vertex).Any() ? "dijkstra_action_investigate_neighbours_2"
                    : "dijkstra_action_investigate_neighbours_3", [graph[vertex]],
                    picture.Focus(other => other == vertex || neighbours.Contains(other), edge => edge.From == vertex && neighbours.Contains(edge.To)));
            },

            onCheck: check =>
            {
                steps.Add("dijkstra_action_select_edge", [graph[check.Edge.From], graph[check.Edge.To], check.Edge.Weight],
                    Together(picture.Highlight(check.Edge), table.MarkNone()));

                var (key, arguments) = Judge(check);
                steps.Add(key, arguments, table.Write(check));
            },

            onLeave: (vertex, next) =>
            {
                steps.Add("dijkstra_action_vertex_is_inspected", [graph[vertex]], Together(
                    picture.MarkDone(vertex), table.Mark(vertex),
                    picture.FocusOnAll(), picture.Flag(null), picture.Highlight(null), table.PointAtNone()));

                if (next is { } nearest)
                    steps.Add(vertex == start ? "dijkstra_action_vertex_show_next_vertex" : "dijkstra_action_vertex_show_next_vertex_1", [graph[nearest], graph[start]],
                        Together(picture.Pulse(nearest), table.PointAt(nearest, TextLookup.Get("sort_caption_minimum"))));
            });

        steps.Add("dijkstra_action_build_short_path", [graph[start], graph[end]],
            Together(picture.RemoveMarks(), table.RemoveMarks(), board.Reader.Show()));

        for (var i = path.Count - 1; i > 0; i--)
            steps.Add("dijkstra_action_preceding_vertex", [graph[path[i]], graph[path[i - 1]]], board.Reader.Read(path, i));

        foreach (var vertex in path)
            steps.Add(vertex == end ? "dijkstra_action_last_step" : "dijkstra_action_draw_path", [graph[start], graph[end]], board.Path.GoTo(picture[vertex]));

        (string Key, object[] Arguments) Judge(EdgeCheck check)
        {
            var (from, to, weight) = check.Edge;
            if (from == start)
                return ("dijkstra_action_put_distance_in_table", [graph[from, to], check.NewDistance, graph[from], graph[to]]);
            if (!check.IsShorter)
                return ("dijkstra_action_put_distance_in_table_5", [graph[start, to], graph[check.Predecessor!.Value], check.NewDistance, graph[from], graph[to],
                    $"{check.DistanceOfStart} + {weight} = {AppUtils.Bold($"{check.DistanceOfStart + weight}")}", graph[start, from], graph[from, to]]);
            return (check.OldDistance < KnownPaths.Infinity ? "dijkstra_action_put_distance_in_table_2" : "dijkstra_action_put_distance_in_table_3",
                [graph[from, to], graph[start, to], check.NewDistance, graph[start, from], check.DistanceOfStart, weight]);
        }
    }
}
