// listing: array/bubble_sort
package sorting;

import java.util.Arrays;

/** Neighbours in the wrong order swap, so every pass carries the largest value to the end. */
public class BubbleSort {

    // snippet: all passes
    public static void bubbleSort(int[] a) {
        for (int end = a.length - 1; end > 0; end--) {
            // snippet: one pass
            for (int j = 0; j < end; j++) {
                if (a[j] > a[j + 1]) {
                    swap(a, j, j + 1);
                }
            }
            // end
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

    /** A pass without a swap has found every neighbour in order: the array is sorted. */
    // snippet: early stop
    public static void bubbleSortWithEarlyStop(int[] a) {
        for (int end = a.length - 1; end > 0; end--) {
            boolean swapped = false;
            for (int j = 0; j < end; j++) {
                if (a[j] > a[j + 1]) {
                    swap(a, j, j + 1);
                    swapped = true;
                }
            }
            if (!swapped) {
                break;
            }
        }
    }
    // end

    public static void main(String[] args) {
        int[] a = {8, 4, 5, 6, 0, 2, 1};
        bubbleSort(a);
        System.out.println(Arrays.toString(a));
    }
}
