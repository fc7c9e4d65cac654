"""Compares both searches for shortest paths with one that tries every vertex as a stop between any two others."""

import random
from math import inf

from graph.bellmanford.bellman_ford_main import Edge, bellman_ford
from graph.dijkstra.dijkstra_main import dijkstra, path

GRAPHS = 2000


def random_graph(smallest):
    n = random.randrange(2, 8)
    return [[random.randrange(smallest, smallest + 10) if u != v and random.randrange(3) == 0 else 0
             for v in range(n)] for u in range(n)]


def shortest(graph):
    n = len(graph)
    d = [[0 if u == v else graph[u][v] or inf for v in range(n)] for u in range(n)]
    for stop in range(n):
        for u in range(n):
            for v in range(n):
                d[u][v] = min(d[u][v], d[u][stop] + d[stop][v])
    return d


def length(graph, path):
    stops = [] if path == "no path" else [int(stop) for stop in path.split()]
    return sum(graph[u][v] for u, v in zip(stops, stops[1:])) if stops else inf


def expect(expected, actual, graph):
    if expected != actual:
        raise SystemExit(f"{graph}: {actual}, not {expected}")


random.seed(1)
for _ in range(GRAPHS):
    graph = random_graph(1)
    expected = shortest(graph)[0]
    paths = dijkstra(graph, 0)
    expect(expected, paths.distance, graph)
    expect(expected, [length(graph, path(paths, end)) for end in range(len(graph))], graph)
print(f"Python  Dijkstra: {GRAPHS} graphs searched")

cycles = 0
for _ in range(GRAPHS):
    graph = random_graph(-3)
    expected = shortest(graph)
    edges = [Edge(u, v, weight) for u, row in enumerate(graph) for v, weight in enumerate(row) if weight != 0]
    try:
        actual = bellman_ford(len(graph), edges, 0).distance
    except ValueError:
        actual = None
        cycles += 1
    has_cycle = any(expected[0][v] < inf and expected[v][v] < 0 for v in range(len(graph)))
    expect(None if has_cycle else expected[0], actual, graph)
print(f"Python  Bellman-Ford: {GRAPHS} graphs searched, {cycles} with a negative cycle")
