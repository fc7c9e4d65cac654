# listing: graph/kruskal
"""Finds the lightest edges that join n vertices."""

from unionfind.union_find_main import DisjointSets

# snippet: an edge
from collections import namedtuple

Edge = namedtuple("Edge", "u v weight")
# end


# snippet: kruskal
def kruskal(n, edges):
    tree = []
    by_weight = sorted(edges, key=lambda e: e.weight)

    sets = DisjointSets(n)
    # snippet: the edges
    for edge in by_weight:
        if sets.union(edge.u, edge.v):
            tree.append(edge)
    # end
    return tree
# end


if __name__ == "__main__":
    print(kruskal(4, [Edge(0, 1, 4), Edge(0, 2, 1), Edge(1, 2, 2), Edge(1, 3, 5), Edge(2, 3, 8)]))
