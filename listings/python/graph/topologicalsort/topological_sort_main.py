# listing: graph/top_sort_bfs
"""Puts the vertices of a directed graph into an order in which every edge points forward. Its lists tell where the edges lead."""

# snippet: topological sort
from collections import deque


def topological_sort(graph):
    # snippet: count the edges
    in_degree = [0] * len(graph)
    for neighbours in graph:
        for w in neighbours:
            in_degree[w] += 1
    # end

    # snippet: fill the queue
    queue = deque()
    for v in range(len(graph)):
        if in_degree[v] == 0:
            queue.append(v)
    # end

    # snippet: build the order
    order = []
    while queue:
        v = queue.popleft()
        order.append(v)
        for w in graph[v]:
            in_degree[w] -= 1
            if in_degree[w] == 0:
                queue.append(w)
    if len(order) < len(graph):
        raise ValueError("cycle")
    return order
    # end
# end


if __name__ == "__main__":
    print(topological_sort([[1, 2], [3], [3], []]))
