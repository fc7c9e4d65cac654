# listing: ds/linked_list
"""Two lists of nodes that know only the next one: the first knows its head, the second its tail as well."""


# snippet: node
class Node:
    def __init__(self, data):
        self.data = data
        self.next = None
# end


# snippet: print
def print_nodes(head):
    current = head
    while current is not None:
        print(current.data, end=" ")
        current = current.next
    print()
# end


# snippet: insert at the front
class LinkedList:
    def __init__(self):
        self.head = None

    def insert_first(self, data):
        node = Node(data)
        node.next = self.head
        self.head = node
# end

    # snippet: insert in the middle
    def insert_after(self, old, data):
        previous = self.head
        while previous is not None and previous.data != old:
            previous = previous.next
        if previous is None:
            return False
        # snippet: link a new node
        node = Node(data)
        node.next = previous.next
        previous.next = node
        # end
        return True
    # end

    # snippet: insert at the end
    def insert_last(self, data):
        if self.head is None:
            self.insert_first(data)
            return
        previous = self.head
        while previous.next is not None:
            previous = previous.next
        previous.next = Node(data)
    # end

    # snippet: remove the first node
    def remove_first(self):
        if self.head is not None:
            self.head = self.head.next
    # end

    # snippet: remove a node
    def remove(self, data):
        previous = None
        current = self.head
        while current is not None and current.data != data:
            previous = current
            current = current.next
        if current is None:
            return False
        if previous is None:
            self.head = current.next
        else:
            previous.next = current.next
        return True
    # end

    def print(self):
        print_nodes(self.head)


# snippet: list with a tail
class DoubleEndedList:
    # snippet: append with a tail
    def __init__(self):
        self.head = None
        self.tail = None

    def append(self, data):
        node = Node(data)
        if self.tail is None:
            self.head = node
        else:
            self.tail.next = node
        self.tail = node
    # end

    def remove_last(self):
        if self.head is self.tail:
            self.head = None
            self.tail = None
            return
        previous = self.head
        while previous.next is not self.tail:
            previous = previous.next
        previous.next = None
        self.tail = previous

    def print(self):
        print_nodes(self.head)
# end


if __name__ == "__main__":
    nodes = LinkedList()
    nodes.insert_first("B")
    nodes.insert_last("D")
    nodes.insert_first("A")
    nodes.insert_after("B", "C")
    nodes.insert_last("E")
    nodes.print()
    nodes.remove("E")
    nodes.remove("C")
    nodes.remove_first()
    nodes.print()
