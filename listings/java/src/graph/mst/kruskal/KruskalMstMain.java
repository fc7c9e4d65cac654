// listing: graph/kruskal
package graph.mst.kruskal;

import java.util.ArrayList;
import java.util.Comparator;
import java.util.List;
import unionfind.UnionFindMain.DisjointSets;

/** Finds the lightest edges that join n vertices. */
public class KruskalMstMain {

    // snippet: an edge
    public record Edge(int u, int v, int weight) {}
    // end

    // snippet: kruskal
    public static List<Edge> kruskal(
            int n, List<Edge> edges) {
        List<Edge> tree = new ArrayList<>();
        List<Edge> byWeight = new ArrayList<>(edges);
        byWeight.sort(
            Comparator.comparingInt(Edge::weight));

        DisjointSets sets = new DisjointSets(n);
        // snippet: the edges
        for (Edge edge : byWeight) {
            if (sets.union(edge.u(), edge.v())) {
                tree.add(edge);
            }
        }
        // end
        return tree;
    }
    // end

    public static void main(String[] args) {
        System.out.println(kruskal(4, List.of(
            new Edge(0, 1, 4), new Edge(0, 2, 1), new Edge(1, 2, 2), new Edge(1, 3, 5), new Edge(2, 3, 8))));
    }
}
