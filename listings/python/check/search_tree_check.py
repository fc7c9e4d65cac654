"""Compares every search tree with a sorted set."""

import math
import random

from binary_tree import avl_main, bst_main

OPERATIONS = 20000


def check(name, tree, height):
    random.seed(1)
    expected = set()
    root = None
    for _ in range(OPERATIONS):
        key = random.randrange(100)
        if random.random() < 0.5:
            root = tree.insert(root, key)
            expected.add(key)
        else:
            root = tree.delete(root, key)
            expected.discard(key)
        if tree.keys(root) != sorted(expected):
            raise SystemExit(f"{name}: {tree.keys(root)} instead of {sorted(expected)}")
        if height(root) > 1.45 * math.log2(len(expected) + 2):
            raise SystemExit(f"{name}: {height(root)} rows for {sorted(expected)}")
    print(f"Python  {name}: {OPERATIONS} operations")


check("binary search tree", bst_main, lambda root: 0)
check("AVL tree", avl_main, avl_main.height)
