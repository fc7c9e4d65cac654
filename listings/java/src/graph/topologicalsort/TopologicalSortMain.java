// listing: graph/top_sort_bfs
package graph.topologicalsort;

import java.util.ArrayDeque;
import java.util.ArrayList;
import java.util.List;
import java.util.Queue;

/** Puts the vertices of a directed graph into an order in which every edge points forward. Its lists tell where the edges lead. */
public class TopologicalSortMain {

    // snippet: topological sort
    public static List<Integer> sort(
            List<List<Integer>> graph) {
        // snippet: count the edges
        int[] inDegree = new int[graph.size()];
        for (List<Integer> neighbours : graph) {
            for (int w : neighbours) {
                inDegree[w]++;
            }
        }
        // end

        // snippet: fill the queue
        Queue<Integer> queue = new ArrayDeque<>();
        for (int v = 0; v < graph.size(); v++) {
            if (inDegree[v] == 0) {
                queue.add(v);
            }
        }
        // end

        // snippet: build the order
        List<Integer> order = new ArrayList<>();
        while (!queue.isEmpty()) {
            int v = queue.remove();
            order.add(v);
            for (int w : graph.get(v)) {
                inDegree[w]--;
                if (inDegree[w] == 0) {
                    queue.add(w);
                }
            }
        }
        if (order.size() < graph.size()) {
            throw new IllegalArgumentException("cycle");
        }
        return order;
        // end
    }
    // end

    public static void main(String[] args) {
        System.out.println(sort(List.of(List.of(1, 2), List.of(3), List.of(3), List.of())));
    }
}
