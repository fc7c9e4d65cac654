// listing: array/merge_sort
package sorting;

import java.util.Arrays;

/** Halves the array until single values are left, then merges sorted parts. */
public class MergeSort {

    public static void mergeSort(int[] a) {
        mergeSort(a, 0, a.length - 1);
    }

    // snippet: sort a part
    static void mergeSort(int[] a, int start, int end) {
        if (start >= end) {
            return;
        }
        int middle = start + (end - start) / 2;
        mergeSort(a, start, middle);
        mergeSort(a, middle + 1, end);
        merge(a, start, middle, end);
    }
    // end

    // snippet: merge two sorted parts
    static void merge(
            int[] a, int start, int middle, int end) {
        int[] aux = new int[end - start + 1];
        int left = start;
        int right = middle + 1;
        int k = 0;
        while (left <= middle && right <= end) {
            if (a[left] <= a[right]) {
                aux[k++] = a[left++];
            } else {
                aux[k++] = a[right++];
            }
        }
        while (left <= middle) {
            aux[k++] = a[left++];
        }
        while (right <= end) {
            aux[k++] = a[right++];
        }
        for (int i = 0; i < k; i++) {
            a[start + i] = aux[i];
        }
    }
    // end

    public static void main(String[] args) {
        int[] a = {8, 0, 5, 2, 3, 10, 1};
        mergeSort(a);
        System.out.println(Arrays.toString(a));
    }
}
