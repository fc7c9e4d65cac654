# listing: ds/queue
"""A queue on an array that is used as a ring, and the same on a linked list."""


# snippet: queue on an array
class ArrayQueue:
    def __init__(self):
        self.items = [None] * 6
        self.front = 0
        self.rear = -1
        self.count = 0

    def enqueue(self, value):
        if self.count == len(self.items):
            raise IndexError("the queue is full")
        self.rear = (self.rear + 1) % len(self.items)
        self.items[self.rear] = value
        self.count += 1

    def dequeue(self):
        if self.is_empty():
            raise IndexError("the queue is empty")
        value = self.items[self.front]
        self.front = (self.front + 1) % len(self.items)
        self.count -= 1
        return value

    def is_empty(self):
        return self.count == 0
# end


# snippet: node
class Node:
    def __init__(self, value):
        self.value = value
        self.next = None
# end


# snippet: queue on a linked list
class LinkedQueue:
    def __init__(self):
        self.head = None
        self.tail = None

    def enqueue(self, value):
        node = Node(value)
        if self.is_empty():
            self.head = node
        else:
            self.tail.next = node
        self.tail = node

    def dequeue(self):
        if self.is_empty():
            raise IndexError("the queue is empty")
        value = self.head.value
        self.head = self.head.next
        return value

    def is_empty(self):
        return self.head is None
# end


if __name__ == "__main__":
    files = LinkedQueue()
    for file in range(1, 5):
        files.enqueue(file)
    while not files.is_empty():
        print(f"Printing file {files.dequeue()}")
