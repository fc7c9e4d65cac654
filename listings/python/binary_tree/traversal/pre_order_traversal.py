# listing: tree/preorder_traversal
"""Visits a node first, then everything on its left, then everything on its right."""

from binary_tree.traversal.node import tree_of


# snippet: with recursion
def visit(node, out):
    if node:
        out.append(node.value)
        visit(node.left, out)
        visit(node.right, out)
# end


# snippet: with a stack
def visit_all(root):
    visited = []
    stack = []
    if root:
        stack.append(root)
    while stack:
        node = stack.pop()
        visited.append(node.value)
        if node.right:
            stack.append(node.right)
        if node.left:
            stack.append(node.left)
    return visited
# end


if __name__ == "__main__":
    print(visit_all(tree_of([7, 24, 62, 92, 11, 76, 13])))
