interface Versions<Value> {
  /** As the member began to change it. */
  before: Value;
  after: Value;
  /** As it is stored by now: another phone may have changed it meanwhile. */
  stored: Value;
}

interface Options<Item> {
  isSame: (one: Item, other: Item) => boolean;
  /** For an item that is in all three lists. */
  merge?: (versions: Versions<Item>) => Item;
}

/** Does to the stored list what the member did to theirs. An item that both have changed is as the member wants it. */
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
