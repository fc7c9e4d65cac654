// listing: array/heap_sort
package sorting.heap;

import java.util.Arrays;

/** Reads the array as a binary tree: the children of node i are the nodes 2i + 1 and 2i + 2. */
public class HeapSortMain {

    // snippet: heap sort
    public static void heapSort(int[] a) {
        // snippet: build the heap
        for (int i = a.length / 2 - 1; i >= 0; i--) {
            siftDown(a, i, a.length);
        }
        // end

        // snippet: sort
        for (int end = a.length - 1; end > 0; end--) {
            swap(a, 0, end);
            siftDown(a, 0, end);
        }
        // end
    }
    // end

    // snippet: sift down
    static void siftDown(int[] a, int i, int size) {
        int temp = a[i];
        while (i < size / 2) {
            // snippet: larger child
            int child = 2 * i + 1;
            int right = child + 1;
            if (right < size && a[right] > a[child]) {
                child = right;
            }
            // end
            if (temp >= a[child]) {
                break;
            }
            a[i] = a[child];
            i = child;
        }
        a[i] = temp;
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
        int[] a = {3, 10, 7, 8, 2, 6, 1, 4, 5, 9};
        heapSort(a);
        System.out.println(Arrays.toString(a));
    }
}
