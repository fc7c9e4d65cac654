// listing: ds/linked_list
package lineards.linkedlist;

/** Two lists of nodes that know only the next one: the first knows its head, the second its tail as well. */
public class LinkedListsMain {

    // snippet: node
    static class Node {
        char data;
        Node next;

        Node(char data) {
            this.data = data;
        }
    }
    // end

    // snippet: print
    static void printNodes(Node head) {
        Node current = head;
        while (current != null) {
            System.out.print(current.data + " ");
            current = current.next;
        }
        System.out.println();
    }
    // end

    public static class LinkedList {

        // snippet: insert at the front
        private Node head;

        public void insertFirst(char data) {
            Node node = new Node(data);
            node.next = head;
            head = node;
        }
        // end

        // snippet: insert in the middle
        public boolean insertAfter(char old, char data) {
            Node previous = head;
            while (previous != null && previous.data != old) {
                previous = previous.next;
            }
            if (previous == null) {
                return false;
            }
            // snippet: link a new node
            Node node = new Node(data);
            node.next = previous.next;
            previous.next = node;
            // end
            return true;
        }
        // end

        // snippet: insert at the end
        public void insertLast(char data) {
            if (head == null) {
                insertFirst(data);
                return;
            }
            Node previous = head;
            while (previous.next != null) {
                previous = previous.next;
            }
            previous.next = new Node(data);
        }
        // end

        // snippet: remove the first node
        public void removeFirst() {
            if (head != null) {
                head = head.next;
            }
        }
        // end

        // snippet: remove a node
        public boolean remove(char data) {
            Node previous = null;
            Node current = head;
            while (current != null && current.data != data) {
                previous = current;
                current = current.next;
            }
            if (current == null) {
                return false;
            }
            if (previous == null) {
                head = current.next;
            } else {
                previous.next = current.next;
            }
            return true;
        }
        // end

        public void print() {
            printNodes(head);
        }
    }

    // snippet: list with a tail
    public static class DoubleEndedList {
        // snippet: append with a tail
        private Node head;
        private Node tail;

        public void append(char data) {
            Node node = new Node(data);
            if (tail == null) {
                head = node;
            } else {
                tail.next = node;
            }
            tail = node;
        }
        // end

        public void removeLast() {
            if (head == tail) {
                head = null;
                tail = null;
                return;
            }
            Node previous = head;
            while (previous.next != tail) {
                previous = previous.next;
            }
            previous.next = null;
            tail = previous;
        }

        public void print() {
            printNodes(head);
        }
    }
    // end

    public static void main(String[] args) {
        LinkedList list = new LinkedList();
        list.insertFirst('B');
        list.insertLast('D');
        list.insertFirst('A');
        list.insertAfter('B', 'C');
        list.insertLast('E');
        list.print();
        list.remove('E');
        list.remove('C');
        list.removeFirst();
        list.print();
    }
}
