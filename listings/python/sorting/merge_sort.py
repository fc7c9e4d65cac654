# listing: array/merge_sort
"""Halves the array until single values are left, then merges sorted parts."""


# snippet: sort a part
def merge_sort(a, start, end):
    if start >= end:
        return
    middle = (start + end) // 2
    merge_sort(a, start, middle)
    merge_sort(a, middle + 1, end)
    merge(a, start, middle, end)
# end


# snippet: merge two sorted parts
def merge(a, start, middle, end):
    aux = []
    left = start
    right = middle + 1
    while left <= middle and right <= end:
        if a[left] <= a[right]:
            aux.append(a[left])
            left += 1
        else:
            aux.append(a[right])
            right += 1
    aux += a[left:middle + 1]
    aux += a[right:end + 1]
    a[start:end + 1] = aux
# end


if __name__ == "__main__":
    values = [8, 0, 5, 2, 3, 10, 1]
    merge_sort(values, 0, len(values) - 1)
    print(values)
