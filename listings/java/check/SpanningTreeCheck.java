import graph.mst.kruskal.KruskalMstMain;
import graph.mst.prim.main.PrimMstMain;
import java.util.ArrayList;
import java.util.HashSet;
import java.util.List;
import java.util.Random;
import java.util.Set;
import unionfind.UnionFindMain.DisjointSets;

/** Compares the sets with a plain list of group numbers, and both spanning trees with each other. All weights differ, so there is one tree. */
public class SpanningTreeCheck {

    static final int RUNS = 2000;

    public static void main(String[] args) {
        Random random = new Random(1);
        for (int i = 0; i < RUNS; i++) {
            checkSets(random, 2 + random.nextInt(9));
        }
        System.out.println("Java    Union-find: " + RUNS + " forests grown");
        for (int i = 0; i < RUNS; i++) {
            checkTrees(random, 2 + random.nextInt(6));
        }
        try {
            PrimMstMain.prim(new int[2][2]);
            throw new AssertionError("joined two vertices without an edge");
        } catch (IllegalArgumentException e) {
            // There is no tree that reaches both.
        }
        System.out.println("Java    Prim and Kruskal: " + RUNS + " graphs spanned");
    }

    static void checkSets(Random random, int n) {
        DisjointSets sets = new DisjointSets(n);
        int[] group = new int[n];
        for (int x = 0; x < n; x++) {
            group[x] = x;
        }
        for (int i = 0; i < n; i++) {
            int x = random.nextInt(n);
            int y = random.nextInt(n);
            expect(group[x] != group[y], sets.union(x, y));
            int old = group[y];
            for (int z = 0; z < n; z++) {
                group[z] = group[z] == old ? group[x] : group[z];
            }
            for (int z = 0; z < n; z++) {
                expect(group[z] == group[x], sets.find(z) == sets.find(x));
            }
        }
    }

    static void checkTrees(Random random, int n) {
        int[][] graph = new int[n][n];
        List<KruskalMstMain.Edge> edges = new ArrayList<>();
        for (int v = 1; v < n; v++) {
            int neighbour = random.nextInt(v);
            for (int u = 0; u < v; u++) {
                if (u == neighbour || random.nextBoolean()) {
                    graph[u][v] = graph[v][u] = random.nextInt(1000) * 100 + edges.size() + 1;
                    edges.add(new KruskalMstMain.Edge(u, v, graph[u][v]));
                }
            }
        }
        Set<Integer> kruskal = new HashSet<>();
        KruskalMstMain.kruskal(n, edges).forEach(edge -> kruskal.add(edge.weight()));
        Set<Integer> prim = new HashSet<>();
        PrimMstMain.prim(graph).forEach(edge -> prim.add(edge.weight()));
        expect(n - 1, kruskal.size());
        expect(kruskal, prim);
    }

    static void expect(Object expected, Object actual) {
        if (!expected.equals(actual)) {
            throw new AssertionError(actual + ", not " + expected);
        }
    }
}
