// listing: ds/queue
package lineards.queue;

import java.util.NoSuchElementException;

/** A queue on an array that is used as a ring, and the same on a linked list. */
public class QueueMain {

    // snippet: queue on an array
    public static class ArrayQueue {
        int[] items = new int[6];
        int front = 0;
        int rear = -1;
        int count = 0;

        public void enqueue(int value) {
            if (count == items.length) {
                throw new IllegalStateException();
            }
            rear = (rear + 1) % items.length;
            items[rear] = value;
            count++;
        }

        public int dequeue() {
            if (isEmpty()) {
                throw new NoSuchElementException();
            }
            int value = items[front];
            front = (front + 1) % items.length;
            count--;
            return value;
        }

        public boolean isEmpty() {
            return count == 0;
        }
    }
    // end

    // snippet: node
    static class Node {
        int value;
        Node next;
    }
    // end

    // snippet: queue on a linked list
    public static class LinkedQueue {
        Node head;
        Node tail;

        public void enqueue(int value) {
            Node node = new Node();
            node.value = value;
            if (isEmpty()) {
                head = node;
            } else {
                tail.next = node;
            }
            tail = node;
        }

        public int dequeue() {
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

    public static void main(String[] args) {
        LinkedQueue files = new LinkedQueue();
        for (int file = 1; file <= 4; file++) {
            files.enqueue(file);
        }
        while (!files.isEmpty()) {
            System.out.println("Printing file " + files.dequeue());
        }
    }
}
