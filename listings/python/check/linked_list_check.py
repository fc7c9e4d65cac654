"""Changes both linked lists at random and compares what they print with a list of Python."""

import contextlib
import io
import random

from linear_ds.linked_list.linked_list_main import DoubleEndedList, LinkedList

CHANGES = 5000
LETTERS = "ABCDEFGHIJKLMNOPQRSTUVWXYZ"


def check_linked_list():
    nodes, expected = LinkedList(), []
    for _ in range(CHANGES):
        data, target = random.choices(LETTERS, k=2)
        is_there = target in expected
        change = random.randrange(5)
        if change == 0:
            nodes.insert_first(data)
            expected.insert(0, data)
        elif change == 1:
            same(is_there, nodes.insert_after(target, data))
            if is_there:
                expected.insert(expected.index(target) + 1, data)
        elif change == 2:
            nodes.insert_last(data)
            expected.append(data)
        elif change == 3:
            nodes.remove_first()
            del expected[:1]
        else:
            same(is_there, nodes.remove(target))
            if is_there:
                expected.remove(target)
        same(expected, printed(nodes))
    print(f"Python  linked list: {CHANGES} changes")


def check_double_ended_list():
    nodes, expected = DoubleEndedList(), []
    for _ in range(CHANGES):
        if random.random() < 0.5:
            expected.append(random.choice(LETTERS))
            nodes.append(expected[-1])
        else:
            nodes.remove_last()
            del expected[-1:]
        same(expected, printed(nodes))
    print(f"Python  linked list with a tail: {CHANGES} changes")


def printed(nodes):
    with contextlib.redirect_stdout(io.StringIO()) as screen:
        nodes.print()
    return screen.getvalue().split()


def same(expected, actual):
    if expected != actual:
        raise SystemExit(f"expected {expected} but was {actual}")


random.seed(1)
check_linked_list()
check_double_ended_list()
