// listing: graph/bellman_ford
package graph.bellmanford;

import java.util.Arrays;
import java.util.List;

/** Finds the shortest paths from one vertex to all others, also with negative weights. */
public class BellmanFordMain {

    // snippet: edges and table
    static final int INFINITY = Integer.MAX_VALUE;
    static final int NONE = -1;

    public record Edge(int start, int end, int weight) {}
    public record Paths(int[] distance, int[] previous) {}
    // end

    // snippet: bellman-ford
    public static Paths bellmanFord(
            int n, List<Edge> edges, int start) {
        int[] distance = new int[n];
        int[] previous = new int[n];
        Arrays.fill(distance, INFINITY);
        Arrays.fill(previous, NONE);
        distance[start] = 0;

        boolean changed = true;
        // snippet: the passes
        for (int pass = 1; pass < n && changed; pass++) {
            changed = relax(edges, distance, previous);
        }
        // end
        // snippet: the extra pass
        if (changed && relax(edges, distance, previous)) {
            throw new IllegalArgumentException(
                "negative cycle");
        }
        // end
        return new Paths(distance, previous);
    }
    // end

    // snippet: one pass
    static boolean relax(
            List<Edge> edges,
            int[] distance, int[] previous) {
        boolean changed = false;
        for (Edge e : edges) {
            if (distance[e.start()] == INFINITY) {
                continue;
            }
            int sum = distance[e.start()] + e.weight();
            if (sum < distance[e.end()]) {
                distance[e.end()] = sum;
                previous[e.end()] = e.start();
                changed = true;
            }
        }
        return changed;
    }
    // end

    public static void main(String[] args) {
        List<Edge> edges = List.of(
            new Edge(0, 1, 7), new Edge(1, 4, 4), new Edge(4, 5, 3), new Edge(0, 2, 6),
            new Edge(2, 3, 1), new Edge(3, 1, -4), new Edge(3, 5, 8));
        System.out.println(Arrays.toString(bellmanFord(6, edges, 0).distance()));
    }
}
