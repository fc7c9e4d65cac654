// listing: tree/node
package binarytree.traversal;

/** The kind of tree that all walks go through; a child that is missing is null. */
public class BinaryTree {

    // snippet: node
    public static class Node {
        int value;
        Node left;
        Node right;

        Node(int value) {
            this.value = value;
        }
    }
    // end

    /** Builds a tree from its values level by level: the children of value i are the values 2i + 1 and 2i + 2, null where there is none. */
    public static Node of(Integer... values) {
        return of(values, 0);
    }

    private static Node of(Integer[] values, int i) {
        if (i >= values.length || values[i] == null) {
            return null;
        }
        Node node = new Node(values[i]);
        node.left = of(values, 2 * i + 1);
        node.right = of(values, 2 * i + 2);
        return node;
    }
}
