"""Visits the vertices of a graph: those near the start first, or along one way as far as it goes before it turns back.
In row v of the matrix is a 1 for each neighbour of v."""

# listing: graph/graph_bfs
# snippet: breadth-first search
from collections import deque


def breadth_first(matrix, start):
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


# listing: graph/graph_dfs
# snippet: depth-first search
def depth_first(matrix, start):
    visited = {start}
    order = [start]
    stack = [start]
    # snippet: the loop
    while stack:
        w = find_next(matrix, stack[-1], visited)
        if w is None:
            stack.pop()
        else:
            visited.add(w)
            order.append(w)
            stack.append(w)
    # end
    return order
# end


# snippet: the next neighbour
def find_next(matrix, v, visited):
    for w in range(len(matrix)):
        if matrix[v][w] == 1 and w not in visited:
            return w
    return None
# end


# snippet: with recursion
def visit(matrix, v, visited, order):
    visited.add(v)
    order.append(v)
    for w in range(len(matrix)):
        if matrix[v][w] == 1 and w not in visited:
            visit(matrix, w, visited, order)
# end


def depth_first_with_recursion(matrix, start):
    order = []
    visit(matrix, start, set(), order)
    return order


if __name__ == "__main__":
    matrix = [[0, 1, 1, 0], [1, 0, 0, 1], [1, 0, 0, 0], [0, 1, 0, 0]]
    print(breadth_first(matrix, 0))
    print(depth_first(matrix, 0))
