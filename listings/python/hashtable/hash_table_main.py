# listing: hash/hash_table_insert
"""A hash table in which each slot holds a linked list."""


# snippet: item
class Item:
    def __init__(self, key):
        self.key = key
        self.value = None
        self.next = None
# end


# snippet: slots
class HashTable:
    def __init__(self):
        self.slots = [None] * 5
# end

    # snippet: index of a key
    def index_of(self, key):
        return hash(key) % len(self.slots)
    # end

    # snippet: find
    def find(self, key):
        item = self.slots[self.index_of(key)]
        while item is not None and item.key != key:
            item = item.next
        return item
    # end

    # snippet: put
    def put(self, key, value):
        item = self.find(key)
        if item is None:
            i = self.index_of(key)
            item = Item(key)
            item.next = self.slots[i]
            self.slots[i] = item
        item.value = value
    # end

    def get(self, key):
        item = self.find(key)
        return None if item is None else item.value

    # listing: hash/hash_table_remove

    # snippet: remove
    def remove(self, key):
        i = self.index_of(key)
        before = None
        item = self.slots[i]
        while item is not None and item.key != key:
            before = item
            item = item.next
        if item is None:
            return
        # snippet: unlink
        if before is None:
            self.slots[i] = item.next
        else:
            before.next = item.next
        # end
    # end


if __name__ == "__main__":
    masses = HashTable()
    masses.put("Li", 6.94)
    masses.put("Xe", 131.293)
    masses.put("Ir", 192.22)
    masses.remove("Xe")
    for symbol in ("Li", "Xe", "Ir"):
        print(f"{symbol}: {masses.get(symbol)}")
