// listing: array/insertion_sort
package sorting;

import java.util.Arrays;

/** Takes one value after another and inserts it into the sorted part on its left. */
public class InsertionSort {

    // snippet: all values
    public static void insertionSort(int[] a) {
        for (int i = 1; i < a.length; i++) {
            // snippet: insert one value
            int key = a[i];
            int j = i;
            while (j > 0 && a[j - 1] > key) {
                a[j] = a[j - 1];
                j--;
            }
            a[j] = key;
            // end
        }
    }
    // end

    public static void main(String[] args) {
        int[] a = {4, 8, 2, 6, 0, 1, 5};
        insertionSort(a);
        System.out.println(Arrays.toString(a));
    }
}
