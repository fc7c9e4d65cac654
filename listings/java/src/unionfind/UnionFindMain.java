// listing: graph/unionfind
package unionfind;

/** Unites elements to ever larger sets. Each set is a tree, and its root stands for it. */
public class UnionFindMain {

    public static class DisjointSets {

        // snippet: the sets
        private final int[] parent;
        private final int[] rank;

        public DisjointSets(int n) {
            parent = new int[n];
            rank = new int[n];
            for (int x = 0; x < n; x++) {
                parent[x] = x;
            }
        }
        // end

        // snippet: find
        public int find(int x) {
            if (parent[x] != x) {
                parent[x] = find(parent[x]);
            }
            return parent[x];
        }
        // end

        // snippet: union
        public boolean union(int x, int y) {
            int a = find(x);
            int b = find(y);
            if (a == b) {
                return false;
            }
            // snippet: the ranks
            if (rank[a] < rank[b]) {
                parent[a] = b;
            } else {
                parent[b] = a;
                if (rank[a] == rank[b]) {
                    rank[a]++;
                }
            }
            // end
            return true;
        }
        // end
    }

    public static void main(String[] args) {
        DisjointSets sets = new DisjointSets(9);
        sets.union(0, 1);
        sets.union(2, 3);
        sets.union(1, 3);
        System.out.println(sets.find(3));
        System.out.println(sets.find(0) == sets.find(2));
    }
}
