"""Puts, finds and removes at random, and compares every answer with a dictionary."""

import random

from hashtable.hash_table_main import HashTable

CHANGES = 20_000
KEYS = [f"element {number}" for number in range(40)]


def main():
    random.seed(1)
    table, expected = HashTable(), {}
    for value in range(CHANGES):
        key = random.choice(KEYS)
        if random.random() < 0.5:
            table.put(key, value)
            expected[key] = value
        else:
            table.remove(key)
            expected.pop(key, None)
        asked = random.choice(KEYS)
        assert table.get(asked) == expected.get(asked), f"{asked}: {table.get(asked)} in place of {expected.get(asked)}"
    assert {key: table.get(key) for key in KEYS} == {key: expected.get(key) for key in KEYS}
    print(f"Python  hash table: {CHANGES} changes")


main()
