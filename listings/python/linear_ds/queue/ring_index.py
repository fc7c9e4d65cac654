# listing: ds/queue_snippet
"""Two ways to walk in a ring through the indices of an array."""


def next_index(rear, items):
    # snippet: with a condition
    rear = rear + 1
    if rear == len(items):
        rear = 0
    # end
    return rear


def next_index_by_remainder(rear, items):
    # snippet: with the remainder
    rear = (rear + 1) % len(items)
    # end
    return rear


if __name__ == "__main__":
    cells = [None] * 6
    for index in range(len(cells)):
        print(f"{index} -> {next_index(index, cells)} = {next_index_by_remainder(index, cells)}")
