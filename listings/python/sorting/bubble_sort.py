# listing: array/bubble_sort
"""Neighbours in the wrong order swap, so every pass carries the largest value to the end."""


# snippet: all passes
def bubble_sort(a):
    for end in range(len(a) - 1, 0, -1):
        # snippet: one pass
        for j in range(end):
            if a[j] > a[j + 1]:
                swap(a, j, j + 1)
        # end
# end


# snippet: swap
def swap(a, i, j):
    a[i], a[j] = a[j], a[i]
# end


# A pass without a swap has found every neighbour in order: the list is sorted.
# snippet: early stop
def bubble_sort_with_early_stop(a):
    for end in range(len(a) - 1, 0, -1):
        swapped = False
        for j in range(end):
            if a[j] > a[j + 1]:
                swap(a, j, j + 1)
                swapped = True
        if not swapped:
            break
# end


if __name__ == "__main__":
    values = [8, 4, 5, 6, 0, 2, 1]
    bubble_sort(values)
    print(values)
