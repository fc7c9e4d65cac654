# listing: tree/node
"""A node of a binary tree; a child that is missing is None."""


# snippet: node
class Node:
    def __init__(self, value):
        self.value = value
        self.left = None
        self.right = None
# end


def tree_of(values, i=0):
    """Builds a tree from its values level by level: the children of value i are the values 2i + 1 and 2i + 2."""
    if i >= len(values) or values[i] is None:
        return None
    node = Node(values[i])
    node.left = tree_of(values, 2 * i + 1)
    node.right = tree_of(values, 2 * i + 2)
    return node
