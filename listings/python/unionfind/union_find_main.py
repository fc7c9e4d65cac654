# listing: graph/unionfind
"""Unites elements to ever larger sets. Each set is a tree, and its root stands for it."""


# snippet: the sets
class DisjointSets:
    def __init__(self, n):
        self.parent = list(range(n))
        self.rank = [0] * n
# end

    # snippet: find
    def find(self, x):
        if self.parent[x] != x:
            self.parent[x] = self.find(self.parent[x])
        return self.parent[x]
    # end

    # snippet: union
    def union(self, x, y):
        a = self.find(x)
        b = self.find(y)
        if a == b:
            return False
        # snippet: the ranks
        if self.rank[a] < self.rank[b]:
            self.parent[a] = b
        else:
            self.parent[b] = a
            if self.rank[a] == self.rank[b]:
                self.rank[a] += 1
        # end
        return True
    # end


if __name__ == "__main__":
    sets = DisjointSets(9)
    sets.union(0, 1)
    sets.union(2, 3)
    sets.union(1, 3)
    print(sets.find(3))
    print(sets.find(0) == sets.find(2))
