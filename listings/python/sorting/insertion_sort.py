# listing: array/insertion_sort
"""Takes one value after another and inserts it into the sorted part on its left."""


# snippet: all values
def insertion_sort(a):
    for i in range(1, len(a)):
        # snippet: insert one value
        key = a[i]
        j = i
        while j > 0 and a[j - 1] > key:
            a[j] = a[j - 1]
            j -= 1
        a[j] = key
        # end
# end


if __name__ == "__main__":
    values = [4, 8, 2, 6, 0, 1, 5]
    insertion_sort(values)
    print(values)
