# listing: array/quick_sort
"""Divides a range around a pivot and sorts both parts in the same way. Lomuto and Hoare divide differently."""


# snippet: Lomuto sort
def lomuto_sort(a, low, high):
    if low < high:
        p = lomuto_partition(a, low, high)
        lomuto_sort(a, low, p - 1)
        lomuto_sort(a, p + 1, high)
# end


# snippet: Lomuto partition
def lomuto_partition(a, low, high):
    pivot = a[high]
    i = low
    for j in range(low, high):
        if a[j] < pivot:
            swap(a, i, j)
            i += 1
    swap(a, i, high)
    return i
# end


# snippet: Hoare sort
def hoare_sort(a, low, high):
    if low < high:
        p = hoare_partition(a, low, high)
        hoare_sort(a, low, p)
        hoare_sort(a, p + 1, high)
# end


# snippet: Hoare partition
def hoare_partition(a, low, high):
    pivot = a[low]
    i = low - 1
    j = high + 1
    while True:
        i += 1
        while a[i] < pivot:
            i += 1
        j -= 1
        while a[j] > pivot:
            j -= 1
        if i >= j:
            return j
        swap(a, i, j)
# end


# snippet: swap
def swap(a, i, j):
    a[i], a[j] = a[j], a[i]
# end


if __name__ == "__main__":
    values = [4, 9, 8, 3, 6, 1, 0]
    lomuto_sort(values, 0, len(values) - 1)
    print(values)
