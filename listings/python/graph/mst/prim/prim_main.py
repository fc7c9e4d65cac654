# listing: graph/mst
"""Finds the lightest edges that join all vertices. graph[u][v] is the weight of the edge between u and v, 0 if there is none."""

# snippet: an edge
from collections import namedtuple
from math import inf

Edge = namedtuple("Edge", "start end weight")
# end


# snippet: prim
def prim(graph):
    n = len(graph)
    tree = []
    in_tree = [False] * n
    waiting = [None] * n

    u = 0
    in_tree[u] = True
    while len(tree) < n - 1:
        # snippet: the neighbours
        for v in range(n):
            weight = graph[u][v]
            if (weight > 0 and not in_tree[v]
                    and weight < weight_of(waiting[v])):
                waiting[v] = Edge(u, v, weight)
        # end
        edge = lightest(waiting)
        if edge is None:
            raise ValueError("not connected")
        tree.append(edge)
        u = edge.end
        in_tree[u] = True
        waiting[u] = None
    return tree
# end


# snippet: the lightest edge
def lightest(waiting):
    return min(waiting, key=weight_of)


def weight_of(edge):
    return inf if edge is None else edge.weight
# end


if __name__ == "__main__":
    print(prim([
        [0, 8, 30, 0, 0, 0],
        [8, 0, 12, 20, 0, 0],
        [30, 12, 0, 5, 60, 0],
        [0, 20, 5, 0, 50, 90],
        [0, 0, 60, 50, 0, 3],
        [0, 0, 0, 90, 3, 0],
    ]))
