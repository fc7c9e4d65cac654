// listing: ds/stack
package lineards.stack;

import java.util.Arrays;
import java.util.NoSuchElementException;

/** A stack on an array, the same on a linked list, and what it is good for. */
public class StackMain {

    // snippet: stack on an array
    public static class ArrayStack {
        int[] items = new int[4];
        int top = -1;

        public void push(int value) {
            if (top + 1 == items.length) {
                items = Arrays.copyOf(
                    items, 2 * items.length);
            }
            top++;
            items[top] = value;
        }

        public int pop() {
            if (isEmpty()) {
                throw new NoSuchElementException();
            }
            int value = items[top];
            top--;
            return value;
        }

        public boolean isEmpty() {
            return top == -1;
        }
    }
    // end

    // snippet: node
    static class Node {
        int value;
        Node next;
    }
    // end

    // snippet: stack on a linked list
    public static class LinkedStack {
        Node head;

        public void push(int value) {
            Node node = new Node();
            node.value = value;
            node.next = head;
            head = node;
        }

        public int pop() {
            if (isEmpty()) {
                throw new NoSuchElementException();
            }
            int value = head.value;
            head = head.next;
            return value;
        }

        public boolean isEmpty() {
            return head == null;
        }
    }
    // end

    // snippet: check brackets
    public static boolean isBalanced(String text) {
        ArrayStack open = new ArrayStack();
        for (char sign : text.toCharArray()) {
            if (sign == '(') {
                open.push(sign);
            } else if (sign == ')') {
                if (open.isEmpty()) {
                    return false;
                }
                open.pop();
            }
        }
        return open.isEmpty();
    }
    // end

    public static void main(String[] args) {
        for (String text : new String[] {"((a+b)*c)(d-e)", "(((a+b)*c)"}) {
            System.out.println(text + " is balanced: " + isBalanced(text));
        }
    }
}
