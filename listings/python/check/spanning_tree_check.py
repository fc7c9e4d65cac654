"""Compares the sets with a plain list of group numbers, and both spanning trees with each other. All weights differ, so there is one tree."""

import random

from graph.mst.kruskal.kruskal_main import Edge, kruskal
from graph.mst.prim.prim_main import prim
from unionfind.union_find_main import DisjointSets

RUNS = 2000


def expect(expected, actual):
    if expected != actual:
        raise SystemExit(f"{actual}, not {expected}")


def check_sets(n):
    sets = DisjointSets(n)
    group = list(range(n))
    for _ in range(n):
        x, y = random.randrange(n), random.randrange(n)
        expect(group[x] != group[y], sets.union(x, y))
        group = [group[x] if number == group[y] else number for number in group]
        expect([number == group[x] for number in group], [sets.find(z) == sets.find(x) for z in range(n)])


def check_trees(n):
    graph = [[0] * n for _ in range(n)]
    edges = []
    for v in range(1, n):
        neighbour = random.randrange(v)
        for u in range(v):
            if u == neighbour or random.random() < 0.5:
                graph[u][v] = graph[v][u] = random.randrange(1000) * 100 + len(edges) + 1
                edges.append(Edge(u, v, graph[u][v]))
    tree = {edge.weight for edge in kruskal(n, edges)}
    expect(n - 1, len(tree))
    expect(tree, {edge.weight for edge in prim(graph)})


random.seed(1)
for _ in range(RUNS):
    check_sets(random.randrange(2, 11))
print(f"Python  Union-find: {RUNS} forests grown")
for _ in range(RUNS):
    check_trees(random.randrange(2, 8))
try:
    raise SystemExit(f"joined two vertices without an edge: {prim([[0, 0], [0, 0]])}")
except ValueError:
    pass
print(f"Python  Prim and Kruskal: {RUNS} graphs spanned")
