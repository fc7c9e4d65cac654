// listing: tree/avl
package binarytree;

import java.util.List;

/** A search tree in which no side of a node is more than one level higher than the other. */
public class AvlTreeMain {

    // snippet: node
    public static class Node {
        int key;
        int height = 1;
        Node left;
        Node right;

        Node(int key) {
            this.key = key;
        }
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
        return balance(node);
    }
    // end

    // snippet: delete
    static int smallest(Node node) {
        while (node.left != null) {
            node = node.left;
        }
        return node.key;
    }

    public static Node delete(Node node, int key) {
        if (node == null) {
            return null;
        }
        if (key < node.key) {
            node.left = delete(node.left, key);
        } else if (key > node.key) {
            node.right = delete(node.right, key);
        } else {
            if (node.left == null) {
                return node.right;
            }
            if (node.right == null) {
                return node.left;
            }
            node.key = smallest(node.right);
            node.right = delete(node.right, node.key);
        }
        return balance(node);
    }
    // end

    // snippet: balance
    static Node balance(Node node) {
        updateHeight(node);
        // snippet: left side too high
        if (difference(node) > 1) {
            if (difference(node.left) < 0) {
                node.left = rotateLeft(node.left);
            }
            return rotateRight(node);
        }
        // end
        if (difference(node) < -1) {
            if (difference(node.right) > 0) {
                node.right = rotateRight(node.right);
            }
            return rotateLeft(node);
        }
        return node;
    }
    // end

    // snippet: rotate left
    static Node rotateLeft(Node node) {
        Node child = node.right;
        node.right = child.left;
        child.left = node;
        updateHeight(node);
        updateHeight(child);
        return child;
    }
    // end

    // snippet: rotate right
    static Node rotateRight(Node node) {
        Node child = node.left;
        node.left = child.right;
        child.right = node;
        updateHeight(node);
        updateHeight(child);
        return child;
    }
    // end

    // snippet: heights
    public static int height(Node node) {
        return node == null ? 0 : node.height;
    }

    static int difference(Node node) {
        return height(node.left) - height(node.right);
    }

    static void updateHeight(Node node) {
        int left = height(node.left);
        int right = height(node.right);
        node.height = 1 + Math.max(left, right);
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
        for (int key = 1; key <= 1000; key++) {
            root = insert(root, key);
        }
        System.out.println("1000 keys on " + root.height + " levels");
    }
}
