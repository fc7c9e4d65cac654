import binarytree.AvlTreeMain;
import binarytree.BinarySearchTreeMain;
import java.util.ArrayList;
import java.util.List;
import java.util.Random;
import java.util.TreeSet;
import java.util.function.BiConsumer;
import java.util.function.BiFunction;
import java.util.function.ToIntFunction;

/** Compares every search tree with the library's own sorted set. */
public class SearchTreeCheck {

    static final int OPERATIONS = 20000;

    public static void main(String[] args) {
        check("binary search tree", BinarySearchTreeMain::insert, BinarySearchTreeMain::delete, BinarySearchTreeMain::collect, root -> 0);
        check("AVL tree", AvlTreeMain::insert, AvlTreeMain::delete, AvlTreeMain::collect, AvlTreeMain::height);
    }

    static <N> void check(
            String name, BiFunction<N, Integer, N> insert, BiFunction<N, Integer, N> delete,
            BiConsumer<N, List<Integer>> collect, ToIntFunction<N> height) {
        Random random = new Random(1);
        TreeSet<Integer> expected = new TreeSet<>();
        N root = null;
        for (int i = 0; i < OPERATIONS; i++) {
            int key = random.nextInt(100);
            if (random.nextBoolean()) {
                root = insert.apply(root, key);
                expected.add(key);
            } else {
                root = delete.apply(root, key);
                expected.remove(key);
            }
            List<Integer> actual = new ArrayList<>();
            collect.accept(root, actual);
            if (!actual.equals(new ArrayList<>(expected))) {
                throw new AssertionError(name + ": " + actual + " instead of " + expected);
            }
            if (height.applyAsInt(root) > 1.45 * Math.log(actual.size() + 2) / Math.log(2)) {
                throw new AssertionError(name + ": " + height.applyAsInt(root) + " rows for " + actual);
            }
        }
        System.out.println("Java    " + name + ": " + OPERATIONS + " operations");
    }
}
