// listing: ds/queue_snippet
package lineards.queue;

/** Two ways to walk in a ring through the indices of an array. */
public class RingIndex {

    static int next(int rear, int[] items) {
        // snippet: with a condition
        rear = rear + 1;
        if (rear == items.length) {
            rear = 0;
        }
        // end
        return rear;
    }

    static int nextByRemainder(int rear, int[] items) {
        // snippet: with the remainder
        rear = (rear + 1) % items.length;
        // end
        return rear;
    }

    public static void main(String[] args) {
        int[] items = new int[6];
        for (int rear = 0; rear < items.length; rear++) {
            System.out.println(rear + " -> " + next(rear, items) + " = " + nextByRemainder(rear, items));
        }
    }
}
