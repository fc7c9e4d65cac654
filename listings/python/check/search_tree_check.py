"""Compares every search tree with a sorted set."""

import math
import random

from binary_tree import avl_main, bst_main, red_black_main

OPERATIONS = 20000


def check(name, tree, root, keys, share_of_height):
    """The share of its height that a tree may have at most is that of a full one."""
    random.seed(1)
    expected = set()
    for _ in range(OPERATIONS):
        key = random.randrange(100)
        if random.random() < 0.5:
            root = tree.insert(root, key)
            expected.add(key)
        else:
            root = tree.delete(root, key)
            expected.discard(key)
        if keys(root) != sorted(expected):
            raise SystemExit(f"{name}: {keys(root)} instead of {sorted(expected)}")
        if share_of_height(root) > math.log2(len(expected) + 2):
            raise SystemExit(f"{name} is too high: {sorted(expected)}")
    print(f"Python  {name}: {OPERATIONS} operations")


class RedBlack:
    """The tree changes itself, where the others return their new root."""

    @staticmethod
    def insert(tree, key):
        tree.insert(key)
        return tree

    @staticmethod
    def delete(tree, key):
        tree.delete(key)
        return tree


check("binary search tree", bst_main, None, bst_main.keys, lambda root: 0)
check("AVL tree", avl_main, None, avl_main.keys, lambda root: avl_main.height(root) / 1.45)
check("red-black tree", RedBlack, red_black_main.RedBlackTree(), lambda tree: tree.keys(), lambda tree: tree.height() / 2)
