"""Does the same with the dynamic array and with Python's own list."""

import random

from linear_ds.array.array_main import DynamicArray

random.seed(1)
for _ in range(200):
    array, expected = DynamicArray(), []
    for value in range(60):
        index = random.randrange(len(expected) + 1)
        if index < len(expected) and random.randrange(3) == 0:
            array.delete(index)
            del expected[index]
        elif index < len(expected):
            array.insert(index, value)
            expected.insert(index, value)
        else:
            array.append(value)
            expected.append(value)
        for outside in (-1, len(expected)):
            try:
                array.delete(outside)
                raise SystemExit(f"deleted at index {outside} of {expected}")
            except IndexError:
                pass
        if array.to_list() != expected:
            raise SystemExit(f"dynamic array: {array.to_list()} instead of {expected}")
print("Python  dynamic array: 200 rows filled")
