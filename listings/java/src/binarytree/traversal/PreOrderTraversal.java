// listing: tree/preorder_traversal
package binarytree.traversal;

import binarytree.traversal.BinaryTree.Node;
import java.util.ArrayDeque;
import java.util.ArrayList;
import java.util.Deque;
import java.util.List;

/** Visits a node first, then everything on its left, then everything on its right. */
public class PreOrderTraversal {

    // snippet: with recursion
    public static void visit(Node node, List<Integer> out) {
        if (node != null) {
            out.add(node.value);
            visit(node.left, out);
            visit(node.right, out);
        }
    }
    // end

    // snippet: with a stack
    public static List<Integer> visitAll(Node root) {
        List<Integer> visited = new ArrayList<>();
        Deque<Node> stack = new ArrayDeque<>();
        if (root != null) {
            stack.push(root);
        }
        while (!stack.isEmpty()) {
            Node node = stack.pop();
            visited.add(node.value);
            if (node.right != null) {
                stack.push(node.right);
            }
            if (node.left != null) {
                stack.push(node.left);
            }
        }
        return visited;
    }
    // end

    public static void main(String[] args) {
        System.out.println(visitAll(BinaryTree.of(7, 24, 62, 92, 11, 76, 13)));
    }
}
