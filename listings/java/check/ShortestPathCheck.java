import graph.bellmanford.BellmanFordMain;
import graph.bellmanford.BellmanFordMain.Edge;
import graph.dijkstra.main.DijkstraMain;
import java.util.ArrayList;
import java.util.Arrays;
import java.util.List;
import java.util.Random;
import java.util.stream.IntStream;

/** Compares both searches for shortest paths with one that tries every vertex as a stop between any two others. */
public class ShortestPathCheck {

    static final int INFINITY = Integer.MAX_VALUE;
    static final int GRAPHS = 2000;

    public static void main(String[] args) {
        Random random = new Random(1);
        for (int i = 0; i < GRAPHS; i++) {
            int[][] graph = randomGraph(random, 1);
            int[] expected = shortest(graph)[0];
            DijkstraMain.Paths paths = DijkstraMain.dijkstra(graph, 0);
            expect(expected, paths.distance(), graph);
            expect(expected, IntStream.range(0, graph.length).map(end -> length(graph, DijkstraMain.path(paths, end))).toArray(), graph);
        }
        System.out.println("Java    Dijkstra: " + GRAPHS + " graphs searched");
        int cycles = 0;
        for (int i = 0; i < GRAPHS; i++) {
            int[][] graph = randomGraph(random, -3);
            int[][] expected = shortest(graph);
            int[] actual;
            try {
                actual = BellmanFordMain.bellmanFord(graph.length, edges(graph), 0).distance();
            } catch (IllegalArgumentException e) {
                actual = null;
                cycles++;
            }
            expect(reachesNegativeCycle(expected) ? null : expected[0], actual, graph);
        }
        System.out.println("Java    Bellman-Ford: " + GRAPHS + " graphs searched, " + cycles + " with a negative cycle");
    }

    static void expect(int[] expected, int[] actual, int[][] graph) {
        if (!Arrays.equals(expected, actual)) {
            throw new AssertionError(Arrays.deepToString(graph) + ": " + Arrays.toString(actual) + ", not " + Arrays.toString(expected));
        }
    }

    static int length(int[][] graph, String path) {
        if (path.equals("no path")) {
            return INFINITY;
        }
        int[] stops = Arrays.stream(path.split(" ")).mapToInt(Integer::parseInt).toArray();
        return IntStream.range(1, stops.length).map(i -> graph[stops[i - 1]][stops[i]]).sum();
    }

    static int[][] randomGraph(Random random, int smallest) {
        int n = 2 + random.nextInt(6);
        int[][] graph = new int[n][n];
        for (int u = 0; u < n; u++) {
            for (int v = 0; v < n; v++) {
                if (u != v && random.nextInt(3) == 0) {
                    graph[u][v] = smallest + random.nextInt(10);
                }
            }
        }
        return graph;
    }

    static List<Edge> edges(int[][] graph) {
        List<Edge> edges = new ArrayList<>();
        for (int u = 0; u < graph.length; u++) {
            for (int v = 0; v < graph.length; v++) {
                if (graph[u][v] != 0) {
                    edges.add(new Edge(u, v, graph[u][v]));
                }
            }
        }
        return edges;
    }

    static int[][] shortest(int[][] graph) {
        int n = graph.length;
        int[][] d = new int[n][n];
        for (int u = 0; u < n; u++) {
            for (int v = 0; v < n; v++) {
                d[u][v] = u == v ? 0 : graph[u][v] != 0 ? graph[u][v] : INFINITY;
            }
        }
        for (int stop = 0; stop < n; stop++) {
            for (int u = 0; u < n; u++) {
                for (int v = 0; v < n; v++) {
                    if (d[u][stop] != INFINITY && d[stop][v] != INFINITY) {
                        d[u][v] = Math.min(d[u][v], d[u][stop] + d[stop][v]);
                    }
                }
            }
        }
        return d;
    }

    static boolean reachesNegativeCycle(int[][] shortest) {
        for (int v = 0; v < shortest.length; v++) {
            if (shortest[0][v] != INFINITY && shortest[v][v] < 0) {
                return true;
            }
        }
        return false;
    }
}
