// listing: graph/dijkstra
package graph.dijkstra.main;

import java.util.Arrays;

/** Finds the shortest paths from one vertex to all others. graph[u][v] is the weight of the edge from u to v, 0 if there is none. */
public class DijkstraMain {

    // snippet: the table
    static final int INFINITY = Integer.MAX_VALUE;
    static final int NONE = -1;

    public record Paths(int[] distance, int[] previous) {}
    // end

    // snippet: dijkstra
    public static Paths dijkstra(int[][] graph, int start) {
        int n = graph.length;
        int[] distance = new int[n];
        int[] previous = new int[n];
        boolean[] visited = new boolean[n];
        Arrays.fill(distance, INFINITY);
        Arrays.fill(previous, NONE);
        distance[start] = 0;

        int u = start;
        while (u != NONE) {
            visited[u] = true;
            // snippet: the neighbours
            for (int v = 0; v < n; v++) {
                if (graph[u][v] > 0 && !visited[v]) {
                    int sum = distance[u] + graph[u][v];
                    if (sum < distance[v]) {
                        distance[v] = sum;
                        previous[v] = u;
                    }
                }
            }
            // end
            u = nearest(distance, visited);
        }
        return new Paths(distance, previous);
    }
    // end

    // snippet: the next vertex
    static int nearest(int[] distance, boolean[] visited) {
        int u = NONE;
        int smallest = INFINITY;
        for (int v = 0; v < distance.length; v++) {
            if (!visited[v] && distance[v] < smallest) {
                smallest = distance[v];
                u = v;
            }
        }
        return u;
    }
    // end

    // snippet: the path
    public static String path(Paths paths, int end) {
        if (paths.distance()[end] == INFINITY) {
            return "no path";
        }
        int before = paths.previous()[end];
        if (before == NONE) {
            return "" + end;
        }
        return path(paths, before) + " " + end;
    }
    // end

    public static void main(String[] args) {
        int[][] graph = {
            {0, 4, 2, 0, 0, 0},
            {0, 0, 0, 5, 10, 0},
            {0, 1, 0, 8, 0, 0},
            {0, 0, 0, 0, 2, 6},
            {0, 0, 0, 0, 0, 3},
            {0, 0, 0, 0, 0, 0},
        };
        Paths paths = dijkstra(graph, 0);
        System.out.println(Arrays.toString(paths.distance()));
        System.out.println(path(paths, 5));
    }
}
