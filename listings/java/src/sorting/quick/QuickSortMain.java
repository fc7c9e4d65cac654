// listing: array/quick_sort
package sorting.quick;

import java.util.Arrays;

/** Divides a range around a pivot and sorts both parts in the same way. Lomuto and Hoare divide differently. */
public class QuickSortMain {

    public static void lomutoSort(int[] a) {
        lomutoSort(a, 0, a.length - 1);
    }

    // snippet: Lomuto sort
    static void lomutoSort(int[] a, int low, int high) {
        if (low < high) {
            int p = lomutoPartition(a, low, high);
            lomutoSort(a, low, p - 1);
            lomutoSort(a, p + 1, high);
        }
    }
    // end

    // snippet: Lomuto partition
    static int lomutoPartition(int[] a, int low, int high) {
        int pivot = a[high];
        int i = low;
        for (int j = low; j < high; j++) {
            if (a[j] < pivot) {
                swap(a, i, j);
                i++;
            }
        }
        swap(a, i, high);
        return i;
    }
    // end

    public static void hoareSort(int[] a) {
        hoareSort(a, 0, a.length - 1);
    }

    // snippet: Hoare sort
    static void hoareSort(int[] a, int low, int high) {
        if (low < high) {
            int p = hoarePartition(a, low, high);
            hoareSort(a, low, p);
            hoareSort(a, p + 1, high);
        }
    }
    // end

    // snippet: Hoare partition
    static int hoarePartition(int[] a, int low, int high) {
        int pivot = a[low];
        int i = low - 1;
        int j = high + 1;
        while (true) {
            do {
                i++;
            } while (a[i] < pivot);
            do {
                j--;
            } while (a[j] > pivot);
            if (i >= j) {
                return j;
            }
            swap(a, i, j);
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
        int[] a = {4, 9, 8, 3, 6, 1, 0};
        lomutoSort(a);
        System.out.println(Arrays.toString(a));
    }
}
