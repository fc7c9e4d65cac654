import hashtable.HashTableMain;
import java.util.HashMap;
import java.util.Map;
import java.util.Objects;
import java.util.Random;

/** Puts, finds and removes at random, and compares every answer with a map of the library. */
public class HashTableCheck {

    static final int CHANGES = 20_000;

    // The hash of the last one is the smallest int, which has no positive counterpart.
    static final String[] KEYS = {"Zn", "Xe", "Ti", "Se", "Rb", "O", "Ni", "Mg", "Li", "Kr", "Ir", "He", "zinc", "xenon", "polygenelubricants"};

    public static void main(String[] args) {
        HashTableMain table = new HashTableMain();
        Map<String, Double> expected = new HashMap<>();
        Random random = new Random(1);
        for (int i = 0; i < CHANGES; i++) {
            String key = KEYS[random.nextInt(KEYS.length)];
            if (random.nextBoolean()) {
                table.put(key, i);
                expected.put(key, (double) i);
            } else {
                table.remove(key);
                expected.remove(key);
            }
            for (String asked : KEYS) {
                if (!Objects.equals(expected.get(asked), table.get(asked))) {
                    throw new AssertionError(asked + ": " + table.get(asked) + " in place of " + expected.get(asked));
                }
            }
        }
        System.out.println("Java    hash table: " + CHANGES + " changes");
    }
}
