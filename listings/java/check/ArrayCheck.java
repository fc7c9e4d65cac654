import java.util.ArrayList;
import java.util.Arrays;
import java.util.List;
import java.util.Random;
import lineards.array.StaticArrayMain;

/** Does the same with the dynamic array and with the library's own. */
public class ArrayCheck {

    public static void main(String[] args) {
        Random random = new Random(1);
        for (int round = 0; round < 200; round++) {
            var array = new StaticArrayMain.DynamicArray();
            List<Integer> expected = new ArrayList<>();
            for (int value = 0; value < 60; value++) {
                int index = random.nextInt(expected.size() + 1);
                if (index < expected.size() && random.nextInt(3) == 0) {
                    array.delete(index);
                    expected.remove(index);
                } else if (index < expected.size()) {
                    array.insert(index, value);
                    expected.add(index, value);
                } else {
                    array.append(value);
                    expected.add(value);
                }
                for (int outside : new int[] {-1, expected.size()}) {
                    try {
                        array.delete(outside);
                        throw new AssertionError("deleted at index " + outside + " of " + expected);
                    } catch (IndexOutOfBoundsException e) {
                        // There is nothing to delete.
                    }
                }
                List<Integer> actual = Arrays.stream(array.toArray()).boxed().toList();
                if (!actual.equals(expected)) {
                    throw new AssertionError("dynamic array: " + actual + " instead of " + expected);
                }
            }
        }
        System.out.println("Java    dynamic array: 200 rows filled");
    }
}
