# listing: ds/stack
"""A stack on an array, the same on a linked list, and what it is good for."""


# snippet: stack on an array
class ArrayStack:
    def __init__(self):
        self.items = []

    def push(self, value):
        self.items.append(value)

    def pop(self):
        return self.items.pop()

    def is_empty(self):
        return not self.items
# end


# snippet: node
class Node:
    def __init__(self, value):
        self.value = value
        self.next = None
# end


# snippet: stack on a linked list
class LinkedStack:
    def __init__(self):
        self.head = None

    def push(self, value):
        node = Node(value)
        node.next = self.head
        self.head = node

    def pop(self):
        if self.is_empty():
            raise IndexError("the stack is empty")
        value = self.head.value
        self.head = self.head.next
        return value

    def is_empty(self):
        return self.head is None
# end


# snippet: check brackets
def is_balanced(text):
    opened = ArrayStack()
    for sign in text:
        if sign == '(':
            opened.push(sign)
        elif sign == ')':
            if opened.is_empty():
                return False
            opened.pop()
    return opened.is_empty()
# end


if __name__ == "__main__":
    for expression in ("((a+b)*c)(d-e)", "(((a+b)*c)"):
        print(f"{expression} is balanced: {is_balanced(expression)}")
