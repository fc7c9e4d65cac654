# listing: graph/bellman_ford
"""Finds the shortest paths from one vertex to all others, also with negative weights."""

# snippet: edges and table
from collections import namedtuple
from math import inf

Edge = namedtuple("Edge", "start end weight")
Paths = namedtuple("Paths", "distance previous")
# end


# snippet: bellman-ford
def bellman_ford(n, edges, start):
    distance = [inf] * n
    previous = [None] * n
    distance[start] = 0

    changed = True
    # snippet: the passes
    passes = 0
    while passes < n - 1 and changed:
        changed = relax(edges, distance, previous)
        passes += 1
    # end
    # snippet: the extra pass
    if changed and relax(edges, distance, previous):
        raise ValueError("negative cycle")
    # end
    return Paths(distance, previous)
# end


# snippet: one pass
def relax(edges, distance, previous):
    changed = False
    for e in edges:
        total = distance[e.start] + e.weight
        if total < distance[e.end]:
            distance[e.end] = total
            previous[e.end] = e.start
            changed = True
    return changed
# end


if __name__ == "__main__":
    paths = bellman_ford(6, [
        Edge(0, 1, 7), Edge(1, 4, 4), Edge(4, 5, 3), Edge(0, 2, 6),
        Edge(2, 3, 1), Edge(3, 1, -4), Edge(3, 5, 8),
    ], 0)
    print(paths.distance)
