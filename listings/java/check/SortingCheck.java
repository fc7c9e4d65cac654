import java.util.ArrayList;
import java.util.Arrays;
import java.util.List;
import java.util.Map;
import java.util.Random;
import java.util.TreeMap;
import java.util.function.Consumer;
import java.util.stream.IntStream;
import sorting.BubbleSort;
import sorting.InsertionSort;
import sorting.MergeSort;
import sorting.SelectionSort;
import sorting.heap.HeapSortMain;
import sorting.quick.QuickSortMain;

/** Compares every sort with the library's own. */
public class SortingCheck {

    static final Map<String, Consumer<int[]>> SORTS = new TreeMap<>(Map.of(
        "bubble sort", BubbleSort::bubbleSort,
        "bubble sort with early stop", BubbleSort::bubbleSortWithEarlyStop,
        "heap sort", HeapSortMain::heapSort,
        "insertion sort", InsertionSort::insertionSort,
        "merge sort", MergeSort::mergeSort,
        "quick sort, Hoare", QuickSortMain::hoareSort,
        "quick sort, Lomuto", QuickSortMain::lomutoSort,
        "selection sort", SelectionSort::selectionSort));

    public static void main(String[] args) {
        List<int[]> rows = rows();
        SORTS.forEach((name, sort) -> {
            for (int[] row : rows) {
                int[] expected = row.clone();
                Arrays.sort(expected);
                int[] actual = row.clone();
                sort.accept(actual);
                if (!Arrays.equals(actual, expected)) {
                    throw new AssertionError(name + ": " + Arrays.toString(row) + " became " + Arrays.toString(actual));
                }
            }
            System.out.println("Java    " + name + ": " + rows.size() + " rows sorted");
        });
    }

    static List<int[]> rows() {
        List<int[]> rows = new ArrayList<>(List.of(
            new int[] {}, new int[] {5}, new int[] {2, 1}, new int[] {-3, 0, -7, 4, -3}, new int[] {4, 4, 4, 4, 4, 4, 4},
            new int[] {Integer.MAX_VALUE, Integer.MIN_VALUE, 0}));
        for (int length = 0; length <= 40; length++) {
            rows.add(IntStream.range(0, length).toArray());
            rows.add(IntStream.range(0, length).map(i -> -i).toArray());
        }
        Random random = new Random(1);
        for (int i = 0; i < 500; i++) {
            rows.add(random.ints(random.nextInt(40), -20, 21).toArray());
        }
        return rows;
    }
}
