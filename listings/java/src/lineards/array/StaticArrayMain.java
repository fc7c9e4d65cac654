// listing: ds/array
package lineards.array;

import java.util.Arrays;
import java.util.Objects;

/** An array whose length never changes, and one that grows, made of it. */
public class StaticArrayMain {

    /** Keeps its values in a static array, and takes one twice as long whenever that is full. */
    public static class DynamicArray {

        // snippet: the values
        private int[] values = new int[4];
        private int size = 0;
        // end

        // snippet: append
        public void append(int value) {
            if (size == values.length) {
                grow();
            }
            values[size] = value;
            size++;
        }
        // end

        // snippet: grow
        private void grow() {
            int[] larger = new int[2 * values.length];
            for (int i = 0; i < size; i++) {
                larger[i] = values[i];
            }
            values = larger;
        }
        // end

        // snippet: insert
        public void insert(int index, int value) {
            Objects.checkIndex(index, size + 1);
            append(value);
            for (int i = size - 1; i > index; i--) {
                values[i] = values[i - 1];
            }
            values[index] = value;
        }
        // end

        // snippet: delete
        public void delete(int index) {
            Objects.checkIndex(index, size);
            for (int i = index; i < size - 1; i++) {
                values[i] = values[i + 1];
            }
            size--;
        }
        // end

        public int[] toArray() {
            return Arrays.copyOf(values, size);
        }
    }

    public static void main(String[] args) {
        // snippet: a static array
        int[] a = {8, 5, 0, 1, 4, 9, 3};
        a[3] = 7;
        int sum = a[0] + a[3];
        // end
        System.out.println(sum);

        DynamicArray numbers = new DynamicArray();
        for (int number = 1; number <= 6; number++) {
            numbers.append(number);
        }
        numbers.delete(0);
        System.out.println(Arrays.toString(numbers.toArray()));
    }
}
