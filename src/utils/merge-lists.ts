interface Versions<Value> {
  /** The value when the member began to change it. */
  before: Value;
  after: Value;
  /** The value that is stored now. Another phone may have changed it in the meantime. */
  stored: Value;
}

interface Options<Item> {
  isSame: (one: Item, other: Item) => boolean;
  /**
   * Merges an item that is in all three lists. By default, the member's version wins if they have changed it.
   */
  merge?: (versions: Versions<Item>) => Item;
}

/**
 * Applies the member's changes to the stored list. By default, the member's version wins if an item was
 * changed in both.
 */
export function mergeLists<Item extends { id: string }>(
  { before = [], after = [], stored = [] }: Partial<Versions<readonly Item[]>>,
  { isSame, merge = (item) => (isSame(item.before, item.after) ? item.stored : item.after) }: Options<Item>,
): Item[] {
  const findIn = (items: readonly Item[], { id }: Item) => items.find((item) => item.id === id);
  const kept = after.flatMap((item) => {
    const [earlier, present] = [findIn(before, item), findIn(stored, item)];
    if (!earlier) return item;
    if (present) return merge({ before: earlier, after: item, stored: present });
    return isSame(earlier, item) ? [] : item;
  });
  const added = stored.filter((item) => !findIn(before, item) && !findIn(after, item));
  return [...kept, ...added];
}
