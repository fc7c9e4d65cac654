package graph.traversal.main;

import java.util.ArrayDeque;
import java.util.ArrayList;
import java.util.Deque;
import java.util.List;
import java.util.Queue;

/**
 * Visits the vertices of a graph: those near the start first, or along one way as far as it goes before it turns back.
 * In row v of the matrix is a 1 for each neighbour of v.
 */
public class TraversalMain {

    // listing: graph/graph_bfs
    // snippet: breadth-first search
    public static List<Integer> breadthFirst(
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

    // listing: graph/graph_dfs
    // snippet: depth-first search
    public static List<Integer> depthFirst(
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

    public static List<Integer> depthFirstWithRecursion(int[][] matrix, int start) {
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
        System.out.println(breadthFirst(matrix, 0));
        System.out.println(depthFirst(matrix, 0));
    }
}
