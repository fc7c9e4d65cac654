import java.util.ArrayDeque;
import java.util.Deque;
import java.util.Map;
import java.util.NoSuchElementException;
import java.util.Random;
import java.util.function.BooleanSupplier;
import java.util.function.IntConsumer;
import java.util.function.IntSupplier;
import lineards.queue.QueueMain;
import lineards.stack.StackMain;

/** Compares every stack and every queue with the library's own, over many random calls. */
public class StackAndQueueCheck {

    static final int CALLS = 20_000;

    public static void main(String[] args) {
        var arrayStack = new StackMain.ArrayStack();
        check("stack on an array", 100, true, arrayStack::push, arrayStack::pop, arrayStack::isEmpty);
        var linkedStack = new StackMain.LinkedStack();
        check("stack on a linked list", 100, true, linkedStack::push, linkedStack::pop, linkedStack::isEmpty);
        var arrayQueue = new QueueMain.ArrayQueue();
        check("queue on an array", 6, false, arrayQueue::enqueue, arrayQueue::dequeue, arrayQueue::isEmpty);
        var linkedQueue = new QueueMain.LinkedQueue();
        check("queue on a linked list", 100, false, linkedQueue::enqueue, linkedQueue::dequeue, linkedQueue::isEmpty);

        Map.of("", true, "(a)", true, "((a+b)*c)(d-e)", true, "(((a+b)*c)", false, ")(", false, "(", false).forEach((text, expected) ->
            require(StackMain.isBalanced(text) == expected, "brackets of " + text));
    }

    static void check(String name, int room, boolean isStack, IntConsumer add, IntSupplier take, BooleanSupplier isEmpty) {
        Deque<Integer> expected = new ArrayDeque<>();
        Random random = new Random(1);
        for (int call = 0; call < CALLS; call++) {
            if (random.nextBoolean() && expected.size() < room) {
                expected.addLast(call);
                add.accept(call);
            } else if (!expected.isEmpty()) {
                require(take.getAsInt() == (isStack ? expected.removeLast() : expected.removeFirst()), name);
            } else {
                requireEmpty(name, take);
            }
            require(isEmpty.getAsBoolean() == expected.isEmpty(), name + ": isEmpty");
        }
        System.out.println("Java    " + name + ": " + CALLS + " calls");
    }

    static void requireEmpty(String name, IntSupplier take) {
        try {
            take.getAsInt();
        } catch (NoSuchElementException expected) {
            return;
        }
        throw new AssertionError(name + " gave a value that it did not have");
    }

    static void require(boolean isRight, String what) {
        if (!isRight) {
            throw new AssertionError(what);
        }
    }
}
