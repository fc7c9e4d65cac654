# listing: tree/breadth_first_traversal
"""Visits one level of the tree after the other, each from left to right."""

from binary_tree.traversal.node import tree_of


# snippet: with a queue
from collections import deque


def visit_all(root):
    visited = []
    queue = deque()
    if root:
        queue.append(root)
    while queue:
        node = queue.popleft()
        visited.append(node.value)
        if node.left:
            queue.append(node.left)
        if node.right:
            queue.append(node.right)
    return visited
# end


if __name__ == "__main__":
    print(visit_all(tree_of([7, 24, 62, 92, 11, 76, 13])))
