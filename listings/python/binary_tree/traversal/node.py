"""A node of a binary tree; a child that is missing is None."""


class Node:
    def __init__(self, value, left=None, right=None):
        self.value = value
        self.left = left
        self.right = right


def tree_of(values, i=0):
    """Builds a tree from its values level by level: the children of value i are the values 2i + 1 and 2i + 2."""
    if i >= len(values) or values[i] is None:
        return None
    return Node(values[i], tree_of(values, 2 * i + 1), tree_of(values, 2 * i + 2))
