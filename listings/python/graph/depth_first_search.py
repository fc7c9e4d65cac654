# listing: graph/graph_dfs
"""Follows one way through a graph as far as it goes, then turns back. In row v of the matrix is a 1 for each neighbour of v."""


# snippet: depth-first search
def depth_first_search(matrix, start):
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


def search_recursively(matrix, start):
    order = []
    visit(matrix, start, set(), order)
    return order


if __name__ == "__main__":
    print(depth_first_search([[0, 1, 1, 0], [1, 0, 0, 1], [1, 0, 0, 0], [0, 1, 0, 0]], 0))
