# listing: array/selection_sort
"""Every pass finds the smallest remaining value and swaps it to the front of the unsorted part."""


# snippet: all passes
def selection_sort(a):
    for i in range(len(a) - 1):
        # snippet: find the minimum
        minimum = i
        for j in range(i + 1, len(a)):
            if a[j] < a[minimum]:
                minimum = j
        # end
        swap(a, i, minimum)
# end


# snippet: swap
def swap(a, i, j):
    a[i], a[j] = a[j], a[i]
# end


if __name__ == "__main__":
    values = [2, 9, 4, 8, 7, 1, 5]
    selection_sort(values)
    print(values)
