// listing: graph/mst
package graph.mst.prim.main;

import java.util.ArrayList;
import java.util.List;

/** Finds the lightest edges that join all vertices. graph[u][v] is the weight of the edge between u and v, 0 if there is none. */
public class PrimMstMain {

    // snippet: an edge
    static final int INFINITY = Integer.MAX_VALUE;

    public record Edge(int start, int end, int weight) {}
    // end

    // snippet: prim
    public static List<Edge> prim(int[][] graph) {
        int n = graph.length;
        List<Edge> tree = new ArrayList<>();
        boolean[] inTree = new boolean[n];
        Edge[] waiting = new Edge[n];

        int u = 0;
        inTree[u] = true;
        while (tree.size() < n - 1) {
            // snippet: the neighbours
            for (int v = 0; v < n; v++) {
                int weight = graph[u][v];
                if (weight > 0 && !inTree[v]
                        && weight < weightOf(waiting[v])) {
                    waiting[v] = new Edge(u, v, weight);
                }
            }
            // end
            Edge edge = lightest(waiting);
            if (edge == null) {
                throw new IllegalArgumentException(
                    "not connected");
            }
            tree.add(edge);
            u = edge.end();
            inTree[u] = true;
            waiting[u] = null;
        }
        return tree;
    }
    // end

    // snippet: the lightest edge
    static Edge lightest(Edge[] waiting) {
        Edge lightest = null;
        for (Edge edge : waiting) {
            if (weightOf(edge) < weightOf(lightest)) {
                lightest = edge;
            }
        }
        return lightest;
    }

    static int weightOf(Edge edge) {
        return edge == null ? INFINITY : edge.weight();
    }
    // end

    public static void main(String[] args) {
        System.out.println(prim(new int[][] {
            {0, 8, 30, 0, 0, 0},
            {8, 0, 12, 20, 0, 0},
            {30, 12, 0, 5, 60, 0},
            {0, 20, 5, 0, 50, 90},
            {0, 0, 60, 50, 0, 3},
            {0, 0, 0, 90, 3, 0},
        }));
    }
}
