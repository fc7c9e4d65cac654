# listing: tree/avl
"""A search tree in which no side of a node is more than one level higher than the other."""


# snippet: node
class Node:
    def __init__(self, key):
        self.key = key
        self.height = 1
        self.left = None
        self.right = None
# end


# snippet: insert
def insert(node, key):
    if node is None:
        return Node(key)
    if key < node.key:
        node.left = insert(node.left, key)
    elif key > node.key:
        node.right = insert(node.right, key)
    return balance(node)
# end


# snippet: delete
def smallest(node):
    while node.left:
        node = node.left
    return node.key


def delete(node, key):
    if node is None:
        return None
    if key < node.key:
        node.left = delete(node.left, key)
    elif key > node.key:
        node.right = delete(node.right, key)
    else:
        if node.left is None:
            return node.right
        if node.right is None:
            return node.left
        node.key = smallest(node.right)
        node.right = delete(node.right, node.key)
    return balance(node)
# end


# snippet: balance
def balance(node):
    update_height(node)
    # snippet: left side too high
    if difference(node) > 1:
        if difference(node.left) < 0:
            node.left = rotate_left(node.left)
        return rotate_right(node)
    # end
    if difference(node) < -1:
        if difference(node.right) > 0:
            node.right = rotate_right(node.right)
        return rotate_left(node)
    return node
# end


# snippet: rotate left
def rotate_left(node):
    child = node.right
    node.right = child.left
    child.left = node
    update_height(node)
    update_height(child)
    return child
# end


# snippet: rotate right
def rotate_right(node):
    child = node.left
    node.left = child.right
    child.right = node
    update_height(node)
    update_height(child)
    return child
# end


# snippet: heights
def height(node):
    return node.height if node else 0


def difference(node):
    return height(node.left) - height(node.right)


def update_height(node):
    left = height(node.left)
    right = height(node.right)
    node.height = 1 + max(left, right)
# end


def keys(node):
    """All keys, from the smallest to the largest."""
    return [*keys(node.left), node.key, *keys(node.right)] if node else []


if __name__ == "__main__":
    root = None
    for key in range(1, 1001):
        root = insert(root, key)
    print("1000 keys on", root.height, "levels")
