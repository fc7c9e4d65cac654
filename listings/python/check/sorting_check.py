"""Compares every sort with Python's own."""

import random

from sorting.bubble_sort import bubble_sort, bubble_sort_with_early_stop
from sorting.heap.heap_sort_main import heap_sort
from sorting.insertion_sort import insertion_sort
from sorting.merge_sort import merge_sort
from sorting.quick.quick_sort_main import hoare_sort, lomuto_sort
from sorting.selection_sort import selection_sort

SORTS = {
    "bubble sort": bubble_sort,
    "bubble sort with early stop": bubble_sort_with_early_stop,
    "heap sort": heap_sort,
    "insertion sort": insertion_sort,
    "merge sort": lambda a: merge_sort(a, 0, len(a) - 1),
    "quick sort, Hoare": lambda a: hoare_sort(a, 0, len(a) - 1),
    "quick sort, Lomuto": lambda a: lomuto_sort(a, 0, len(a) - 1),
    "selection sort": selection_sort,
}


def rows():
    yield from ([], [5], [2, 1], [-3, 0, -7, 4, -3], [4] * 7, [2**31 - 1, -2**31, 0])
    for length in range(41):
        yield list(range(length))
        yield list(range(0, -length, -1))
    for _ in range(500):
        yield random.choices(range(-20, 21), k=random.randrange(40))


random.seed(1)
ROWS = list(rows())
for name, sort in SORTS.items():
    for row in ROWS:
        result = row.copy()
        sort(result)
        if result != sorted(row):
            raise SystemExit(f"{name}: {row} became {result}")
    print(f"Python  {name}: {len(ROWS)} rows sorted")
