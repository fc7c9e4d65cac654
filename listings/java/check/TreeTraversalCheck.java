import binarytree.traversal.BinaryTree;
import binarytree.traversal.BinaryTree.Node;
import binarytree.traversal.BreadthFirstTraversal;
import binarytree.traversal.InOrderTraversal;
import binarytree.traversal.PostOrderTraversal;
import binarytree.traversal.PreOrderTraversal;
import java.util.ArrayList;
import java.util.Arrays;
import java.util.List;
import java.util.Objects;
import java.util.Random;
import java.util.function.BiConsumer;
import java.util.function.Function;

/** Compares every walk with the order that the lesson shows, and over many random trees with the one that calls itself. */
public class TreeTraversalCheck {

    static final Integer[] LESSON = {7, 24, 62, 92, 11, 76, 13, 1, 9, 84, 53, 72, 33, 32, 83};
    static final int TREES = 1000;

    public static void main(String[] args) {
        check("pre-order", PreOrderTraversal::visitAll, PreOrderTraversal::visit, 7, 24, 92, 1, 9, 11, 84, 53, 62, 76, 72, 33, 13, 32, 83);
        check("in-order", InOrderTraversal::visitAll, InOrderTraversal::visit, 1, 92, 9, 24, 84, 11, 53, 7, 72, 76, 33, 62, 32, 13, 83);
        check("post-order", PostOrderTraversal::visitAll, PostOrderTraversal::visit, 1, 9, 92, 84, 53, 11, 24, 72, 33, 76, 32, 83, 13, 62, 7);

        Random random = new Random(1);
        for (int tree = 0; tree < TREES; tree++) {
            Integer[] values = randomTree(random);
            List<Integer> levels = Arrays.stream(values).filter(Objects::nonNull).toList();
            require(BreadthFirstTraversal.visitAll(BinaryTree.of(values)).equals(levels), "level order of " + levels);
        }
        System.out.println("Java    level order: " + TREES + " trees");
    }

    static void check(String name, Function<Node, List<Integer>> walk, BiConsumer<Node, List<Integer>> recursion, Integer... lesson) {
        require(walk.apply(BinaryTree.of(LESSON)).equals(List.of(lesson)), name + " of the lesson's tree");
        Random random = new Random(1);
        for (int tree = 0; tree < TREES; tree++) {
            Node root = BinaryTree.of(randomTree(random));
            List<Integer> expected = new ArrayList<>();
            recursion.accept(root, expected);
            require(walk.apply(root).equals(expected), name + " instead of " + expected);
        }
        System.out.println("Java    " + name + ": " + TREES + " trees");
    }

    /** No node without its parent; one tree in four is empty. */
    static Integer[] randomTree(Random random) {
        Integer[] values = new Integer[31];
        for (int i = 0; i < values.length; i++) {
            if ((i == 0 || values[(i - 1) / 2] != null) && random.nextInt(4) > 0) {
                values[i] = i;
            }
        }
        return values;
    }

    static void require(boolean isRight, String what) {
        if (!isRight) {
            throw new AssertionError(what);
        }
    }
}
