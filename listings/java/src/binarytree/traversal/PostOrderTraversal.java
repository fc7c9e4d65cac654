// listing: tree/postorder_traversal
package binarytree.traversal;

import binarytree.traversal.BinaryTree.Node;
import java.util.ArrayDeque;
import java.util.ArrayList;
import java.util.Deque;
import java.util.List;

/** Visits everything on the left of a node, then everything on its right, then the node. */
public class PostOrderTraversal {

    // snippet: with recursion
    public static void visit(Node node, List<Integer> out) {
        if (node != null) {
            visit(node.left, out);
            visit(node.right, out);
            out.add(node.value);
        }
    }
    // end

    // snippet: with two stacks
    public static List<Integer> visitAll(Node root) {
        List<Integer> visited = new ArrayList<>();
        Deque<Node> stack = new ArrayDeque<>();
        Deque<Node> output = new ArrayDeque<>();
        if (root != null) {
            stack.push(root);
        }
        while (!stack.isEmpty()) {
            Node node = stack.pop();
            output.push(node);
            if (node.left != null) {
                stack.push(node.left);
            }
            if (node.right != null) {
                stack.push(node.right);
            }
        }
        while (!output.isEmpty()) {
            visited.add(output.pop().value);
        }
        return visited;
    }
    // end

    public static void main(String[] args) {
        System.out.println(visitAll(BinaryTree.of(7, 24, 62, 92, 11, 76, 13)));
    }
}
