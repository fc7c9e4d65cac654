# listing: ds/stack_snippet
"""What becomes of the head when a value comes and when it goes."""

from linear_ds.stack.stack_main import Node


def push(head, value):
    # snippet: push
    node = Node(value)
    node.next = head
    head = node
    # end
    return head


def pop(head):
    # snippet: pop
    head = head.next
    # end
    return head


if __name__ == "__main__":
    first = push(push(None, 5), 0)
    first = pop(push(first, 7))
    while first:
        print(first.value)
        first = first.next
