# listing: array/heap_sort
"""Reads the list as a binary tree: the children of node i are the nodes 2i + 1 and 2i + 2."""


# snippet: heap sort
def heap_sort(a):
    # snippet: build the heap
    for i in range(len(a) // 2 - 1, -1, -1):
        sift_down(a, i, len(a))
    # end

    # snippet: sort
    for end in range(len(a) - 1, 0, -1):
        swap(a, 0, end)
        sift_down(a, 0, end)
    # end
# end


# snippet: sift down
def sift_down(a, i, size):
    temp = a[i]
    while i < size // 2:
        # snippet: larger child
        child = 2 * i + 1
        right = child + 1
        if right < size and a[right] > a[child]:
            child = right
        # end
        if temp >= a[child]:
            break
        a[i] = a[child]
        i = child
    a[i] = temp
# end


# snippet: swap
def swap(a, i, j):
    a[i], a[j] = a[j], a[i]
# end


if __name__ == "__main__":
    values = [3, 10, 7, 8, 2, 6, 1, 4, 5, 9]
    heap_sort(values)
    print(values)
