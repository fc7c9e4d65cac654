import binarytree.AvlTreeMain;
import binarytree.BinarySearchTreeMain;
import binarytree.RedBlackTreeMain;
import java.util.ArrayList;
import java.util.List;
import java.util.Random;
import java.util.TreeSet;
import java.util.function.BiConsumer;
import java.util.function.BiFunction;
import java.util.function.ToDoubleFunction;

/** Compares every search tree with the library's own sorted set. */
public class SearchTreeCheck {

    static final int OPERATIONS = 20000;

    public static void main(String[] args) {
        check("binary search tree", null, BinarySearchTreeMain::insert, BinarySearchTreeMain::delete, BinarySearchTreeMain::collect, root -> 0);
        check("AVL tree", null, AvlTreeMain::insert, AvlTreeMain::delete, AvlTreeMain::collect, root -> AvlTreeMain.height(root) / 1.45);
        check("red-black tree", new RedBlackTreeMain(),
            (tree, key) -> { tree.insert(key); return tree; }, (tree, key) -> { tree.delete(key); return tree; },
            (tree, keys) -> keys.addAll(tree.keys()), tree -> tree.height() / 2.0);
    }

    /** The share of its height that a tree may have at most is that of a full one. */
    static <N> void check(
            String name, N root, BiFunction<N, Integer, N> insert, BiFunction<N, Integer, N> delete,
            BiConsumer<N, List<Integer>> collect, ToDoubleFunction<N> shareOfHeight) {
        Random random = new Random(1);
        TreeSet<Integer> expected = new TreeSet<>();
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
            if (shareOfHeight.applyAsDouble(root) > Math.log(actual.size() + 2) / Math.log(2)) {
                throw new AssertionError(name + " is too high: " + actual);
            }
        }
        System.out.println("Java    " + name + ": " + OPERATIONS + " operations");
    }
}
