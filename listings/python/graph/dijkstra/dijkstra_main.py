# listing: graph/dijkstra
"""Finds the shortest paths from one vertex to all others. graph[u][v] is the weight of the edge from u to v, 0 if there is none."""

# snippet: the table
from collections import namedtuple
from math import inf

Paths = namedtuple("Paths", "distance previous")
# end


# snippet: dijkstra
def dijkstra(graph, start):
    n = len(graph)
    distance = [inf] * n
    previous = [None] * n
    visited = [False] * n
    distance[start] = 0

    u = start
    while u is not None:
        visited[u] = True
        # snippet: the neighbours
        for v in range(n):
            if graph[u][v] > 0 and not visited[v]:
                total = distance[u] + graph[u][v]
                if total < distance[v]:
                    distance[v] = total
                    previous[v] = u
        # end
        u = nearest(distance, visited)
    return Paths(distance, previous)
# end


# snippet: the next vertex
def nearest(distance, visited):
    u = None
    smallest = inf
    for v in range(len(distance)):
        if not visited[v] and distance[v] < smallest:
            smallest = distance[v]
            u = v
    return u
# end


# snippet: the path
def path(paths, end):
    if paths.distance[end] == inf:
        return "no path"
    before = paths.previous[end]
    if before is None:
        return str(end)
    return path(paths, before) + f" {end}"
# end


if __name__ == "__main__":
    paths = dijkstra([
        [0, 4, 2, 0, 0, 0],
        [0, 0, 0, 5, 10, 0],
        [0, 1, 0, 8, 0, 0],
        [0, 0, 0, 0, 2, 6],
        [0, 0, 0, 0, 0, 3],
        [0, 0, 0, 0, 0, 0],
    ], 0)
    print(paths.distance)
    print(path(paths, 5))
