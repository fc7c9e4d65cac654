# listing: ds/array
"""Keeps its values in a static array, and takes one twice as long whenever that is full."""


# snippet: the values
class DynamicArray:
    def __init__(self):
        self.values = [None] * 4
        self.size = 0
# end

    # snippet: append
    def append(self, value):
        if self.size == len(self.values):
            self.grow()
        self.values[self.size] = value
        self.size += 1
    # end

    # snippet: grow
    def grow(self):
        larger = [None] * (2 * len(self.values))
        for i in range(self.size):
            larger[i] = self.values[i]
        self.values = larger
    # end

    # snippet: insert
    def insert(self, index, value):
        if not 0 <= index <= self.size:
            raise IndexError("there is no such place")
        self.append(value)
        for i in range(self.size - 1, index, -1):
            self.values[i] = self.values[i - 1]
        self.values[index] = value
    # end

    # snippet: delete
    def delete(self, index):
        if not 0 <= index < self.size:
            raise IndexError("there is no such place")
        for i in range(index, self.size - 1):
            self.values[i] = self.values[i + 1]
        self.size -= 1
    # end

    def to_list(self):
        return self.values[:self.size]


if __name__ == "__main__":
    # snippet: a static array
    a = [8, 5, 0, 1, 4, 9, 3]
    a[3] = 7
    total = a[0] + a[3]
    # end
    print(total)

    numbers = DynamicArray()
    for number in range(1, 7):
        numbers.append(number)
    numbers.delete(0)
    print(numbers.to_list())
