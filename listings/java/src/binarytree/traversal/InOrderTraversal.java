// listing: tree/inorder_traversal
package binarytree.traversal;

import binarytree.traversal.BinaryTree.Node;
import java.util.ArrayDeque;
import java.util.ArrayList;
import java.util.Deque;
import java.util.List;

/** Visits everything on the left of a node, then the node, then everything on its right. */
public class InOrderTraversal {

    // snippet: with recursion
    public static void visit(Node node, List<Integer> out) {
        if (node != null) {
            visit(node.left, out);
            out.add(node.value);
            visit(node.right, out);
        }
    }
    // end

    // snippet: with a stack
    public static List<Integer> visitAll(Node root) {
        List<Integer> visited = new ArrayList<>();
        Deque<Node> stack = new ArrayDeque<>();
        Node node = root;
        while (node != null || !stack.isEmpty()) {
            if (node != null) {
                stack.push(node);
                node = node.left;
            } else {
                node = stack.pop();
                visited.add(node.value);
                node = node.right;
            }
        }
        return visited;
    }
    // end

    public static void main(String[] args) {
        System.out.println(visitAll(BinaryTree.of(7, 24, 62, 92, 11, 76, 13)));
    }
}
