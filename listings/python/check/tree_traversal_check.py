"""Compares every walk with the order that the lesson shows, and over many random trees with the one that calls itself."""

import random

from binary_tree.traversal import breadth_first_traversal, in_order_traversal, post_order_traversal, pre_order_traversal
from binary_tree.traversal.node import tree_of

LESSON = [7, 24, 62, 92, 11, 76, 13, 1, 9, 84, 53, 72, 33, 32, 83]
TREES = 1000
ORDERS = {
    pre_order_traversal: [7, 24, 92, 1, 9, 11, 84, 53, 62, 76, 72, 33, 13, 32, 83],
    in_order_traversal: [1, 92, 9, 24, 84, 11, 53, 7, 72, 76, 33, 62, 32, 13, 83],
    post_order_traversal: [1, 9, 92, 84, 53, 11, 24, 72, 33, 76, 32, 83, 13, 62, 7],
}


def random_tree():
    """No node without its parent; one tree in four is empty."""
    values = [None] * 31
    for i in range(len(values)):
        if (i == 0 or values[(i - 1) // 2] is not None) and random.random() < 0.75:
            values[i] = i
    return values


random.seed(1)
trees = [random_tree() for _ in range(TREES)]
for walk, order in ORDERS.items():
    name = walk.__name__.split(".")[-1]
    assert walk.visit_all(tree_of(LESSON)) == order, name
    for values in trees:
        expected = []
        walk.visit(tree_of(values), expected)
        assert walk.visit_all(tree_of(values)) == expected, (name, values)
    print(f"Python  {name}: {TREES} trees")
for values in trees:
    levels = [value for value in values if value is not None]
    assert breadth_first_traversal.visit_all(tree_of(values)) == levels, values
print(f"Python  breadth_first_traversal: {TREES} trees")
