// listing: tree/red_black
package binarytree;

import java.util.ArrayList;
import java.util.List;

/**
 * A search tree with red and black nodes. The root is black, no red node has a red child, and every path down to an end
 * has equally many black nodes.
 */
public class RedBlackTreeMain {

    // snippet: node
    public static class Node {
        int key;
        boolean isBlack = true;
        Node parent;
        Node[] children = new Node[2];
    }

    private final Node nil = new Node();
    private Node root = nil;
    // end

    // snippet: insert
    public void insert(int key) {
        Node parent = nil;
        Node at = root;
        while (at != nil && at.key != key) {
            parent = at;
            at = at.children[key < at.key ? 0 : 1];
        }
        if (at == nil) {
            Node node = new Node();
            node.key = key;
            node.isBlack = false;
            node.children = new Node[] {nil, nil};
            link(parent, key < parent.key ? 0 : 1, node);
            repairInsertion(node);
        }
    }
    // end

    // snippet: repair after an insertion
    private void repairInsertion(Node c) {
        while (!c.parent.isBlack) {
            Node p = c.parent;
            Node g = p.parent;
            int side = sideOf(p);
            Node u = g.children[1 - side];
            if (!u.isBlack) {
                // Case 1
                p.isBlack = true;
                u.isBlack = true;
                g.isBlack = false;
                c = g;
                continue;
            }
            if (sideOf(c) != side) {
                // Case 2
                rotate(p, side);
                Node former = p;
                p = c;
                c = former;
            }
            // Case 3
            p.isBlack = true;
            g.isBlack = false;
            rotate(g, 1 - side);
        }
        root.isBlack = true;
    }
    // end

    // snippet: delete
    public void delete(int key) {
        Node node = root;
        while (node != nil && node.key != key) {
            node = node.children[key < node.key ? 0 : 1];
        }
        if (node == nil) {
            return;
        }
        Node[] children = node.children;
        if (children[0] != nil && children[1] != nil) {
            Node successor = children[1];
            while (successor.children[0] != nil) {
                successor = successor.children[0];
            }
            node.key = successor.key;
            node = successor;
        }
        int side = node.children[0] != nil ? 0 : 1;
        Node child = node.children[side];
        replace(node, child);
        if (node.isBlack) {
            repairDeletion(child);
        }
    }
    // end

    // snippet: repair after a deletion
    private void repairDeletion(Node c) {
        while (c != root && c.isBlack) {
            Node p = c.parent;
            int side = sideOf(c);
            Node s = p.children[1 - side];
            if (!s.isBlack) {
                // Case 1
                s.isBlack = true;
                p.isBlack = false;
                rotate(p, side);
                s = p.children[1 - side];
            }
            Node near = s.children[side];
            Node far = s.children[1 - side];
            if (near.isBlack && far.isBlack) {
                // Case 2
                s.isBlack = false;
                c = p;
                continue;
            }
            if (far.isBlack) {
                // Case 3
                near.isBlack = true;
                s.isBlack = false;
                rotate(s, 1 - side);
                far = s;
                s = near;
            }
            // Case 4
            s.isBlack = p.isBlack;
            p.isBlack = true;
            far.isBlack = true;
            rotate(p, side);
            c = root;
        }
        c.isBlack = true;
    }
    // end

    // snippet: rotate
    private void rotate(Node node, int side) {
        Node child = node.children[1 - side];
        replace(node, child);
        link(node, 1 - side, child.children[side]);
        link(child, side, node);
    }
    // end

    // snippet: links
    private void replace(Node node, Node other) {
        link(node.parent, sideOf(node), other);
    }

    private void link(Node parent, int side, Node child) {
        if (parent == nil) {
            root = child;
        } else {
            parent.children[side] = child;
        }
        child.parent = parent;
    }

    private int sideOf(Node node) {
        return node == node.parent.children[0] ? 0 : 1;
    }
    // end

    /** All keys, from the smallest to the largest. */
    public List<Integer> keys() {
        List<Integer> keys = new ArrayList<>();
        collect(root, keys);
        return keys;
    }

    public int height() {
        return height(root);
    }

    private void collect(Node node, List<Integer> keys) {
        if (node != nil) {
            collect(node.children[0], keys);
            keys.add(node.key);
            collect(node.children[1], keys);
        }
    }

    private int height(Node node) {
        return node == nil ? 0 : 1 + Math.max(height(node.children[0]), height(node.children[1]));
    }

    public static void main(String[] args) {
        RedBlackTreeMain tree = new RedBlackTreeMain();
        for (int key = 1; key <= 1000; key++) {
            tree.insert(key);
        }
        System.out.println("1000 keys on " + tree.height() + " levels");
    }
}
