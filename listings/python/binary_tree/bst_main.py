# listing: tree/bst
"""Below a node, all smaller keys hang on the left and all larger ones on the right."""


# snippet: node
class Node:
    def __init__(self, key):
        self.key = key
        self.left = None
        self.right = None
# end


# snippet: search
def contains(node, key):
    while node and node.key != key:
        if key < node.key:
            node = node.left
        else:
            node = node.right
    return node is not None
# end


# snippet: insert
def insert(node, key):
    if node is None:
        return Node(key)
    if key < node.key:
        node.left = insert(node.left, key)
    elif key > node.key:
        node.right = insert(node.right, key)
    return node
# end


# snippet: delete
def delete(node, key):
    if node is None:
        return None
    if key < node.key:
        node.left = delete(node.left, key)
    elif key > node.key:
        node.right = delete(node.right, key)
    else:
        # snippet: at most one child
        if node.left is None:
            return node.right
        if node.right is None:
            return node.left
        # end
        # snippet: two children
        node.key = smallest(node.right)
        node.right = delete(node.right, node.key)
        # end
    return node
# end


# snippet: smallest
def smallest(node):
    while node.left:
        node = node.left
    return node.key
# end


def keys(node):
    """All keys, from the smallest to the largest."""
    return [*keys(node.left), node.key, *keys(node.right)] if node else []


if __name__ == "__main__":
    root = None
    for key in [50, 27, 71, 14, 38, 63]:
        root = insert(root, key)
    root = delete(root, 27)
    print(keys(root), "38 is there:", contains(root, 38))
