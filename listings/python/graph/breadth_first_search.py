# listing: graph/graph_bfs
"""Visits the vertices of a graph, those near the start first. In row v of the matrix is a 1 for each neighbour of v."""

from collections import deque


# snippet: breadth-first search
def breadth_first_search(matrix, start):
    visited = {start}
    order = [start]
    queue = deque([start])
    # snippet: the loop
    while queue:
        v = queue.popleft()
        for w in range(len(matrix)):
            if matrix[v][w] == 1 and w not in visited:
                visited.add(w)
                order.append(w)
                queue.append(w)
    # end
    return order
# end


if __name__ == "__main__":
    print(breadth_first_search([[0, 1, 1, 0], [1, 0, 0, 1], [1, 0, 0, 0], [0, 1, 0, 0]], 0))
