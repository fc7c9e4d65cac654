import graph.topologicalsort.TopologicalSortMain;
import graph.traversal.main.TraversalMain;
import java.util.ArrayList;
import java.util.List;
import java.util.Map;
import java.util.function.BiFunction;
import java.util.stream.Collectors;

/** Lets the walks find the orders that the lessons show. */
public class GraphWalkCheck {

    static final Map<String, String> BREADTH_FIRST = Map.of(
        "AB AE BC CD EF", "ABECFD",
        "AB AD BC CF DE EF", "ABDCEF",
        "AB AE BC BE CF DE DF EF", "ABECDF",
        "AB AF BC BF CD CF DE DF EF", "ABFCDE");

    static final Map<String, String> DEPTH_FIRST = Map.of(
        "AB AC BD BE BF CG FH GI", "ABDEFHCGI",
        "AB AE AH BC CD EF FG HI", "ABCDEFGHI",
        "AB AI BC CD DE EF EG GH HI", "ABCDEFGHI",
        "AB AI BC CD CF DE FI GH HI", "ABCDEFIHG");

    /** The letters in the order in which the lesson lists them, the edges, and the result. */
    static final String[][] SORTED = {
        {"ABCDEF", "AB AC BD CD CE DF EF", "ABCDEF"},
        {"ABCDEF", "AC AD BC BE CD CE DF EF", "ABCDEF"},
        {"ABCEFD", "CA CE AE AB EB EF BF BD FD", "CAEBFD"},
        {"DEFABC", "DA DB EB BC FC", "DEFABC"},
    };

    public static void main(String[] args) {
        check(BREADTH_FIRST, TraversalMain::breadthFirst);
        check(DEPTH_FIRST, TraversalMain::depthFirst);
        check(DEPTH_FIRST, TraversalMain::depthFirstWithRecursion);
        for (String[] example : SORTED) {
            compare(example[0], TopologicalSortMain.sort(readNeighbours(example[0], example[1])), example[2]);
        }
        try {
            throw new AssertionError("No order has a cycle: " + TopologicalSortMain.sort(readNeighbours("ABCD", "AB BC CB")));
        } catch (IllegalArgumentException expected) {
            // There is none.
        }
        System.out.println("Java    walks through graphs: 12 examples in the order of the lessons");
    }

    static void check(Map<String, String> examples, BiFunction<int[][], Integer, List<Integer>> search) {
        examples.forEach((edges, expected) -> {
            int count = (int) edges.chars().filter(Character::isLetter).distinct().count();
            int[][] matrix = new int[count][count];
            for (String edge : edges.split(" ")) {
                matrix[edge.charAt(0) - 'A'][edge.charAt(1) - 'A'] = 1;
                matrix[edge.charAt(1) - 'A'][edge.charAt(0) - 'A'] = 1;
            }
            compare("ABCDEFGHI", search.apply(matrix, 0), expected);
        });
    }

    static List<List<Integer>> readNeighbours(String letters, String edges) {
        List<List<Integer>> graph = new ArrayList<>();
        letters.chars().forEach(letter -> graph.add(new ArrayList<>()));
        for (String edge : edges.split(" ")) {
            graph.get(letters.indexOf(edge.charAt(0))).add(letters.indexOf(edge.charAt(1)));
        }
        return graph;
    }

    static void compare(String letters, List<Integer> order, String expected) {
        String found = order.stream().map(v -> letters.substring(v, v + 1)).collect(Collectors.joining());
        if (!found.equals(expected)) {
            throw new AssertionError("Found " + found + " in place of " + expected);
        }
    }
}
