# listing: tree/postorder_traversal
"""Visits everything on the left of a node, then everything on its right, then the node."""

from binary_tree.traversal.node import tree_of


# snippet: with recursion
def visit(node, out):
    if node:
        visit(node.left, out)
        visit(node.right, out)
        out.append(node.value)
# end


# snippet: with two stacks
def visit_all(root):
    visited = []
    stack = []
    output = []
    if root:
        stack.append(root)
    while stack:
        node = stack.pop()
        output.append(node)
        if node.left:
            stack.append(node.left)
        if node.right:
            stack.append(node.right)
    while output:
        visited.append(output.pop().value)
    return visited
# end


if __name__ == "__main__":
    print(visit_all(tree_of([7, 24, 62, 92, 11, 76, 13])))
