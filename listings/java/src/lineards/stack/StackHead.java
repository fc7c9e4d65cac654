// listing: ds/stack_snippet
package lineards.stack;

import lineards.stack.StackMain.Node;

/** What becomes of the head when a value comes and when it goes. */
public class StackHead {

    static Node push(Node head, int value) {
        // snippet: push
        Node node = new Node();
        node.value = value;
        node.next = head;
        head = node;
        // end
        return head;
    }

    static Node pop(Node head) {
        // snippet: pop
        head = head.next;
        // end
        return head;
    }

    public static void main(String[] args) {
        Node head = push(push(null, 5), 0);
        head = pop(push(head, 7));
        for (Node node = head; node != null; node = node.next) {
            System.out.println(node.value);
        }
    }
}
