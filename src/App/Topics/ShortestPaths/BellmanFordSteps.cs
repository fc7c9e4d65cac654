using Merovane.App.Topics.Graphs;
using static Merovane.Engine.Animations;

namespace Merovane.App.Topics.ShortestPaths;

/// <summary>The steps of the Bellman-Ford algorithm: pass after pass every edge is considered, then judged. They end in a path or in a negative cycle.</summary>
public static class BellmanFordSteps
{
    public static void Write(ShortestPathBoard board, StepTable steps)
    {
        var (picture, graph, table, start, end) = (board.Picture, board.Graph, board.Table, board.Start, board.End);
        var passes = graph.Count - 1;
        var isExtraPass = false;

        steps.Add("bellman_ford_show_table", [graph[start]], table.Show());

        var (path, cycle) = BellmanFord.FindPath(graph, start, end, countsLastCheck: true,
            onPass: pass =>
            {
                isExtraPass = pass > passes;
                if (isExtraPass)
                    steps.Add("bellman_extra_pass", board.Pass.FadeTo(0));
                else
                    steps.Add(pass == 1 ? "bellman_start_new_stage" : "bellman_increase_stage", [pass, passes],
                        AtOnce(() => board.Pass.Text = TextLookup.Format("bellman_caption_pass", pass, passes)).Then(board.Pass.FadeTo(1)));
            },

            onCheck: check =>
            {
                steps.Add("bellman_consider_the_edge", [graph[check.Edge.From], graph[check.Edge.To]],
                    Together(picture.Highlight(check.Edge), table.PointAt(check.Edge.To)));

                if (isExtraPass && check.IsShorter)
                    steps.Add("bellman_negative_cycle_detected", table.Write(check));
                else
                {
                    var (key, arguments) = Judge(check);
                    steps.Add(key, arguments, table.Write(check));
                }
            },

            onPassEnd: (pass, isChanged) => steps.Add(isChanged || isExtraPass ? "bellman_finish_path" : "bellman_finish_path_no_relaxation", [pass],
                Together(table.PointAtNone(), picture.Highlight(null))));

        if (cycle.Count > 0)
            AddCycle();
        else
            AddPath();

        void AddCycle()
        {
            steps.Add("bellman_highlight_negative_cycle", Together(table.PointAtNone(), picture.Highlight(null), table.Dim()));

            var lowest = cycle.ToList().IndexOf(cycle.Min());
            foreach (var vertex in cycle.Skip(lowest).Concat(cycle.Take(lowest)))
                steps.Add("bellman_highlighting", board.NegativeCycle.GoTo(picture[vertex]));
            steps.Add("bellman_negative_cycle_drawn", board.NegativeCycle.GoTo(picture[cycle[lowest]]));
        }

        void AddPath()
        {
            steps.Add("bellman_use_table_to_build_shortest", [graph[start], graph[end]], Together(board.Pass.FadeTo(0), board.Reader.Show()));

            for (var i = path.Count - 1; i > 0; i--)
                if (i > 1)
                    steps.Add("bellman_vertex_as_predecessor", [graph[path[i - 1]], graph[path[i]]], board.Reader.Read(path, i));
                else
                    steps.Add("bellman_shortest_path_from_a_f_defined", [graph[start], graph[end]], board.Reader.Read(path, i));

            foreach (var vertex in path)
                if (vertex == end)
                    steps.Add("bellman_shortest_path_drawn", [graph[start], graph[end]], board.Path.GoTo(picture[vertex]));
                else
                    steps.Add("bellman_draw_shortest_path_from_a_f", board.Path.GoTo(picture[vertex]));
        }

        (string Key, object[] Arguments) Judge(EdgeCheck check)
        {
            var (from, to, weight) = check.Edge;
            var (distance, old, now) = (check.DistanceOfStart, check.OldDistance, check.NewDistance);
            var (way, edge) = (graph[start, from], graph[from, to]);
            var length = distance < KnownPaths.Infinity ? AppUtils.NumberText(distance) : "∞";
            var further = weight < 0 ? $"({AppUtils.NumberText(weight)})" : AppUtils.NumberText(weight);
            if (check.IsShorter)
                return old < KnownPaths.Infinity ? ("bellman_set_shorter_distance", [graph[from], graph[to], way, edge, length, further, old, now])
                    : distance == 0 ? ("bellman_set_distance_from_a", [graph[to], now, graph[from]])
                    : ("bellman_set_distance", [graph[from], graph[to], now, way, edge, length, further]);
            if (distance + weight == now)
                return from == start ? ("bellman_no_relaxation_the_same_path_from_start", [graph[to], graph[from], now])
                    : ("bellman_no_relaxation_the_same_path", [graph[to], graph[from], way, edge, length, further]);
            return from == start ? ("bellman_no_relaxation_from_start", [graph[to], now, graph[from], edge, weight])
                : ("bellman_no_relaxation", [graph[to], now, graph[from], way, edge, length, further]);
        }
    }
}
