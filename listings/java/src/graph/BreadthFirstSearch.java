// listing: graph/graph_bfs
package graph;

import java.util.ArrayDeque;
import java.util.ArrayList;
import java.util.List;
import java.util.Queue;

/** Visits the vertices of a graph, those near the start first. In row v of the matrix is a 1 for each neighbour of v. */
public class BreadthFirstSearch {

    // snippet: breadth-first search
    public static List<Integer> search(
            int[][] matrix, int start) {
        boolean[] visited = new boolean[matrix.length];
        List<Integer> order = new ArrayList<>();
        Queue<Integer> queue = new ArrayDeque<>();

        visited[start] = true;
        order.add(start);
        queue.add(start);
        // snippet: the loop
        while (!queue.isEmpty()) {
            int v = queue.remove();
            for (int w = 0; w < matrix.length; w++) {
                if (matrix[v][w] == 1 && !visited[w]) {
                    visited[w] = true;
                    order.add(w);
                    queue.add(w);
                }
            }
        }
        // end
        return order;
    }
    // end

    public static void main(String[] args) {
        int[][] matrix = {
            {0, 1, 1, 0},
            {1, 0, 0, 1},
            {1, 0, 0, 0},
            {0, 1, 0, 0},
        };
        System.out.println(search(matrix, 0));
    }
}
