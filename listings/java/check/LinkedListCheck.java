import java.io.ByteArrayOutputStream;
import java.io.PrintStream;
import java.util.ArrayList;
import java.util.List;
import java.util.Random;
import java.util.stream.Collectors;
import lineards.linkedlist.LinkedListsMain;

/** Changes both linked lists at random and compares what they print with a list of the library. */
public class LinkedListCheck {

    static final int CHANGES = 5000;

    public static void main(String[] args) {
        checkLinkedList();
        checkDoubleEndedList();
    }

    static void checkLinkedList() {
        Random random = new Random(1);
        LinkedListsMain.LinkedList list = new LinkedListsMain.LinkedList();
        List<Character> expected = new ArrayList<>();
        for (int i = 0; i < CHANGES; i++) {
            char data = (char) ('A' + random.nextInt(26));
            char target = (char) ('A' + random.nextInt(26));
            int place = expected.indexOf(target);
            switch (random.nextInt(5)) {
                case 0 -> {
                    list.insertFirst(data);
                    expected.add(0, data);
                }
                case 1 -> {
                    same(place >= 0, list.insertAfter(target, data));
                    if (place >= 0) {
                        expected.add(place + 1, data);
                    }
                }
                case 2 -> {
                    list.insertLast(data);
                    expected.add(data);
                }
                case 3 -> {
                    list.removeFirst();
                    if (!expected.isEmpty()) {
                        expected.remove(0);
                    }
                }
                default -> same(expected.remove((Character) target), list.remove(target));
            }
            same(text(expected), printed(list::print));
        }
        System.out.println("Java    linked list: " + CHANGES + " changes");
    }

    static void checkDoubleEndedList() {
        Random random = new Random(1);
        LinkedListsMain.DoubleEndedList list = new LinkedListsMain.DoubleEndedList();
        List<Character> expected = new ArrayList<>();
        for (int i = 0; i < CHANGES; i++) {
            char data = (char) ('A' + random.nextInt(26));
            if (random.nextBoolean()) {
                list.append(data);
                expected.add(data);
            } else {
                list.removeLast();
                if (!expected.isEmpty()) {
                    expected.remove(expected.size() - 1);
                }
            }
            same(text(expected), printed(list::print));
        }
        System.out.println("Java    linked list with a tail: " + CHANGES + " changes");
    }

    static String text(List<Character> values) {
        return values.stream().map(value -> value + " ").collect(Collectors.joining());
    }

    static String printed(Runnable print) {
        PrintStream screen = System.out;
        ByteArrayOutputStream bytes = new ByteArrayOutputStream();
        System.setOut(new PrintStream(bytes));
        print.run();
        System.setOut(screen);
        return bytes.toString().replaceAll("\\R", "");
    }

    static void same(Object expected, Object actual) {
        if (!expected.equals(actual)) {
            throw new AssertionError("expected " + expected + " but was " + actual);
        }
    }
}
