"""Compares every stack and every queue with Python's own, over many random calls."""

import random
from collections import deque

from linear_ds.queue.queue_main import ArrayQueue, LinkedQueue
from linear_ds.stack.stack_main import ArrayStack, LinkedStack, is_balanced

CALLS = 20_000


def check(name, room, add, take, take_expected, is_empty):
    expected = deque()
    random.seed(1)
    for call in range(CALLS):
        if random.random() < 0.5 and len(expected) < room:
            expected.append(call)
            add(call)
        elif expected:
            assert take() == take_expected(expected), name
        else:
            try:
                take()
            except IndexError:
                continue
            raise SystemExit(f"{name} gave a value that it did not have")
        assert is_empty() == (not expected), name
    print(f"Python  {name}: {CALLS} calls")


for stack in ArrayStack(), LinkedStack():
    check(type(stack).__name__, 100, stack.push, stack.pop, deque.pop, stack.is_empty)
for queue, size in (ArrayQueue(), 6), (LinkedQueue(), 100):
    check(type(queue).__name__, size, queue.enqueue, queue.dequeue, deque.popleft, queue.is_empty)

for text, is_right in ("", True), ("(a)", True), ("((a+b)*c)(d-e)", True), ("(((a+b)*c)", False), (")(", False), ("(", False):
    assert is_balanced(text) == is_right, text
