// listing: tree/breadth_first_traversal
package binarytree.traversal;

import binarytree.traversal.BinaryTree.Node;
import java.util.ArrayDeque;
import java.util.ArrayList;
import java.util.List;
import java.util.Queue;

/** Visits one level of the tree after the other, each from left to right. */
public class BreadthFirstTraversal {

    // snippet: with a queue
    public static List<Integer> visitAll(Node root) {
        List<Integer> visited = new ArrayList<>();
        Queue<Node> queue = new ArrayDeque<>();
        if (root != null) {
            queue.add(root);
        }
        while (!queue.isEmpty()) {
            Node node = queue.remove();
            visited.add(node.value);
            if (node.left != null) {
                queue.add(node.left);
            }
            if (node.right != null) {
                queue.add(node.right);
            }
        }
        return visited;
    }
    // end

    public static void main(String[] args) {
        System.out.println(visitAll(BinaryTree.of(7, 24, 62, 92, 11, 76, 13)));
    }
}
