"""Lets the walks find the orders that the lessons show."""

from graph.topologicalsort.topological_sort_main import topological_sort
from graph.traversal.traversal_main import breadth_first, depth_first, depth_first_with_recursion

BREADTH_FIRST = {
    "AB AE BC CD EF": "ABECFD",
    "AB AD BC CF DE EF": "ABDCEF",
    "AB AE BC BE CF DE DF EF": "ABECDF",
    "AB AF BC BF CD CF DE DF EF": "ABFCDE",
}
DEPTH_FIRST = {
    "AB AC BD BE BF CG FH GI": "ABDEFHCGI",
    "AB AE AH BC CD EF FG HI": "ABCDEFGHI",
    "AB AI BC CD DE EF EG GH HI": "ABCDEFGHI",
    "AB AI BC CD CF DE FI GH HI": "ABCDEFIHG",
}
# The letters in the order in which the lesson lists them, the edges, and the result.
SORTED = [
    ("ABCDEF", "AB AC BD CD CE DF EF", "ABCDEF"),
    ("ABCDEF", "AC AD BC BE CD CE DF EF", "ABCDEF"),
    ("ABCEFD", "CA CE AE AB EB EF BF BD FD", "CAEBFD"),
    ("DEFABC", "DA DB EB BC FC", "DEFABC"),
]


def read_neighbours(letters, edges):
    graph = [[] for _ in letters]
    for start, end in edges.split():
        graph[letters.index(start)].append(letters.index(end))
    return graph


def read_matrix(edges):
    letters = "".join(sorted(set(edges) - {" "}))
    graph = read_neighbours(letters, edges)
    return letters, [[int(w in graph[v] or v in graph[w]) for w in range(len(letters))] for v in range(len(letters))]


def compare(name, letters, order, expected):
    found = "".join(letters[v] for v in order)
    if found != expected:
        raise SystemExit(f"{name}: found {found} in place of {expected}")


for examples, walks in ((BREADTH_FIRST, [breadth_first]), (DEPTH_FIRST, [depth_first, depth_first_with_recursion])):
    for walk in walks:
        for edges, expected in examples.items():
            letters, matrix = read_matrix(edges)
            compare(walk.__name__, letters, walk(matrix, 0), expected)
for letters, edges, expected in SORTED:
    compare("topological sort", letters, topological_sort(read_neighbours(letters, edges)), expected)
try:
    raise SystemExit(f"No order has a cycle: {topological_sort(read_neighbours('ABCD', 'AB BC CB'))}")
except ValueError:
    pass
print("Python  walks through graphs: 12 examples in the order of the lessons")
