// listing: tree/bst
package binarytree;

import java.util.ArrayList;
import java.util.List;

/** Below a node, all smaller keys hang on the left and all larger ones on the right. */
public class BinarySearchTreeMain {

    // snippet: node
    public static class Node {
        int key;
        Node left;
        Node right;

        Node(int key) {
            this.key = key;
        }
    }
    // end

    // snippet: search
    public static boolean contains(Node node, int key) {
        while (node != null && node.key != key) {
            node = key < node.key ? node.left : node.right;
        }
        return node != null;
    }
    // end

    // snippet: insert
    public static Node insert(Node node, int key) {
        if (node == null) {
            return new Node(key);
        }
        if (key < node.key) {
            node.left = insert(node.left, key);
        } else if (key > node.key) {
            node.right = insert(node.right, key);
        }
        return node;
    }
    // end

    // snippet: delete
    public static Node delete(Node node, int key) {
        if (node == null) {
            return null;
        }
        if (key < node.key) {
            node.left = delete(node.left, key);
        } else if (key > node.key) {
            node.right = delete(node.right, key);
        } else {
            // snippet: at most one child
            if (node.left == null) {
                return node.right;
            }
            if (node.right == null) {
                return node.left;
            }
            // end
            // snippet: two children
            node.key = smallest(node.right);
            node.right = delete(node.right, node.key);
            // end
        }
        return node;
    }
    // end

    // snippet: smallest
    static int smallest(Node node) {
        while (node.left != null) {
            node = node.left;
        }
        return node.key;
    }
    // end

    /** Adds all keys to a list, from the smallest to the largest. */
    public static void collect(Node node, List<Integer> keys) {
        if (node != null) {
            collect(node.left, keys);
            keys.add(node.key);
            collect(node.right, keys);
        }
    }

    public static void main(String[] args) {
        Node root = null;
        for (int key : new int[] {50, 27, 71, 14, 38, 63}) {
            root = insert(root, key);
        }
        root = delete(root, 27);
        List<Integer> keys = new ArrayList<>();
        collect(root, keys);
        System.out.println(keys + ", 38 is there: " + contains(root, 38));
    }
}
