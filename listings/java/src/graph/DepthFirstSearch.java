// listing: graph/graph_dfs
package graph;

import java.util.ArrayDeque;
import java.util.ArrayList;
import java.util.Deque;
import java.util.List;

/** Follows one way through a graph as far as it goes, then turns back. In row v of the matrix is a 1 for each neighbour of v. */
public class DepthFirstSearch {

    // snippet: depth-first search
    public static List<Integer> search(
            int[][] matrix, int start) {
        boolean[] visited = new boolean[matrix.length];
        List<Integer> order = new ArrayList<>();
        Deque<Integer> stack = new ArrayDeque<>();

        visited[start] = true;
        order.add(start);
        stack.push(start);
        // snippet: the loop
        while (!stack.isEmpty()) {
            int w = findNext(matrix, stack.peek(), visited);
            if (w == -1) {
                stack.pop();
            } else {
                visited[w] = true;
                order.add(w);
                stack.push(w);
            }
        }
        // end
        return order;
    }
    // end

    // snippet: the next neighbour
    static int findNext(
            int[][] matrix, int v, boolean[] visited) {
        for (int w = 0; w < matrix.length; w++) {
            if (matrix[v][w] == 1 && !visited[w]) {
                return w;
            }
        }
        return -1;
    }
    // end

    // snippet: with recursion
    static void visit(int[][] matrix, int v,
            boolean[] visited, List<Integer> order) {
        visited[v] = true;
        order.add(v);
        for (int w = 0; w < matrix.length; w++) {
            if (matrix[v][w] == 1 && !visited[w]) {
                visit(matrix, w, visited, order);
            }
        }
    }
    // end

    public static List<Integer> searchRecursively(int[][] matrix, int start) {
        List<Integer> order = new ArrayList<>();
        visit(matrix, start, new boolean[matrix.length], order);
        return order;
    }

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
