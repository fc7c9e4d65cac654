# listing: tree/red_black
"""
A search tree with red and black nodes. The root is black, no red node has a red child, and every path down to an end
has equally many black nodes.
"""


# snippet: node
class Node:
    def __init__(self, key, nil):
        self.key = key
        self.is_black = False
        self.parent = nil
        self.children = [nil, nil]


class RedBlackTree:
    def __init__(self):
        self.nil = Node(0, None)
        self.nil.is_black = True
        self.root = self.nil
    # end

    # snippet: insert
    def insert(self, key):
        parent = self.nil
        at = self.root
        while at != self.nil and at.key != key:
            parent = at
            at = at.children[0 if key < at.key else 1]
        if at == self.nil:
            node = Node(key, self.nil)
            side = 0 if key < parent.key else 1
            self.link(parent, side, node)
            self.repair_insertion(node)
    # end

    # snippet: repair after an insertion
    def repair_insertion(self, c):
        while not c.parent.is_black:
            p = c.parent
            g = p.parent
            side = self.side_of(p)
            u = g.children[1 - side]
            if not u.is_black:
                # Case 1
                p.is_black = True
                u.is_black = True
                g.is_black = False
                c = g
                continue
            if self.side_of(c) != side:
                # Case 2
                self.rotate(p, side)
                c, p = p, c
            # Case 3
            p.is_black = True
            g.is_black = False
            self.rotate(g, 1 - side)
        self.root.is_black = True
    # end

    # snippet: delete
    def delete(self, key):
        node = self.root
        while node != self.nil and node.key != key:
            node = node.children[0 if key < node.key else 1]
        if node == self.nil:
            return
        if self.nil not in node.children:
            successor = node.children[1]
            while successor.children[0] != self.nil:
                successor = successor.children[0]
            node.key = successor.key
            node = successor
        side = 0 if node.children[0] != self.nil else 1
        child = node.children[side]
        self.replace(node, child)
        if node.is_black:
            self.repair_deletion(child)
    # end

    # snippet: repair after a deletion
    def repair_deletion(self, c):
        while c != self.root and c.is_black:
            p = c.parent
            side = self.side_of(c)
            s = p.children[1 - side]
            if not s.is_black:
                # Case 1
                s.is_black = True
                p.is_black = False
                self.rotate(p, side)
                s = p.children[1 - side]
            near = s.children[side]
            far = s.children[1 - side]
            if near.is_black and far.is_black:
                # Case 2
                s.is_black = False
                c = p
                continue
            if far.is_black:
                # Case 3
                near.is_black = True
                s.is_black = False
                self.rotate(s, 1 - side)
                far, s = s, near
            # Case 4
            s.is_black = p.is_black
            p.is_black = True
            far.is_black = True
            self.rotate(p, side)
            c = self.root
        c.is_black = True
    # end

    # snippet: rotate
    def rotate(self, node, side):
        child = node.children[1 - side]
        self.replace(node, child)
        self.link(node, 1 - side, child.children[side])
        self.link(child, side, node)
    # end

    # snippet: links
    def replace(self, node, other):
        self.link(node.parent, self.side_of(node), other)

    def link(self, parent, side, child):
        if parent == self.nil:
            self.root = child
        else:
            parent.children[side] = child
        child.parent = parent

    def side_of(self, node):
        return 0 if node == node.parent.children[0] else 1
    # end

    def keys(self):
        """All keys, from the smallest to the largest."""
        def collect(node):
            return [] if node == self.nil else [*collect(node.children[0]), node.key, *collect(node.children[1])]
        return collect(self.root)

    def height(self):
        def measure(node):
            return 0 if node == self.nil else 1 + max(map(measure, node.children))
        return measure(self.root)


if __name__ == "__main__":
    tree = RedBlackTree()
    for key in range(1, 1001):
        tree.insert(key)
    print("1000 keys on", tree.height(), "levels")
