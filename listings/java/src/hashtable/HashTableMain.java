// listing: hash/hash_table_insert
package hashtable;

/** A hash table in which each slot holds a linked list. */
public class HashTableMain {

    // snippet: item
    static class Item {
        String key;
        double value;
        Item next;
    }
    // end

    // snippet: slots
    Item[] slots = new Item[5];
    // end

    // snippet: index of a key
    int indexOf(String key) {
        return Math.floorMod(key.hashCode(), slots.length);
    }
    // end

    // snippet: find
    Item find(String key) {
        Item item = slots[indexOf(key)];
        while (item != null && !item.key.equals(key)) {
            item = item.next;
        }
        return item;
    }
    // end

    // snippet: put
    public void put(String key, double value) {
        Item item = find(key);
        if (item == null) {
            int i = indexOf(key);
            item = new Item();
            item.key = key;
            item.next = slots[i];
            slots[i] = item;
        }
        item.value = value;
    }
    // end

    public Double get(String key) {
        Item item = find(key);
        return item == null ? null : item.value;
    }

    // listing: hash/hash_table_remove

    // snippet: remove
    public void remove(String key) {
        int i = indexOf(key);
        Item before = null;
        Item item = slots[i];
        while (item != null && !item.key.equals(key)) {
            before = item;
            item = item.next;
        }
        if (item == null) {
            return;
        }
        // snippet: unlink
        if (before == null) {
            slots[i] = item.next;
        } else {
            before.next = item.next;
        }
        // end
    }
    // end

    public static void main(String[] args) {
        HashTableMain masses = new HashTableMain();
        masses.put("Li", 6.94);
        masses.put("Xe", 131.293);
        masses.put("Ir", 192.22);
        masses.remove("Xe");
        for (String key : new String[] {"Li", "Xe", "Ir"}) {
            System.out.println(key + ": " + masses.get(key));
        }
    }
}
