# listing: tree/inorder_traversal
"""Visits everything on the left of a node, then the node, then everything on its right."""

from binary_tree.traversal.node import tree_of


# snippet: with recursion
def visit(node, out):
    if node:
        visit(node.left, out)
        out.append(node.value)
        visit(node.right, out)
# end


# snippet: with a stack
def visit_all(root):
    visited = []
    stack = []
    node = root
    while node or stack:
        if node:
            stack.append(node)
            node = node.left
        else:
            node = stack.pop()
            visited.append(node.value)
            node = node.right
    return visited
# end


if __name__ == "__main__":
    print(visit_all(tree_of([7, 24, 62, 92, 11, 76, 13])))
