// listing: array/selection_sort
package sorting;

import java.util.Arrays;

/** Every pass finds the smallest remaining value and swaps it to the front of the unsorted part. */
public class SelectionSort {

    // snippet: all passes
    public static void selectionSort(int[] a) {
        for (int i = 0; i < a.length - 1; i++) {
            // snippet: find the minimum
            int minimum = i;
            for (int j = i + 1; j < a.length; j++) {
                if (a[j] < a[minimum]) {
                    minimum = j;
                }
            }
            // end
            swap(a, i, minimum);
        }
    }
    // end

    // snippet: swap
    static void swap(int[] a, int i, int j) {
        int temp = a[i];
        a[i] = a[j];
        a[j] = temp;
    }
    // end

    public static void main(String[] args) {
        int[] a = {2, 9, 4, 8, 7, 1, 5};
        selectionSort(a);
        System.out.println(Arrays.toString(a));
    }
}
