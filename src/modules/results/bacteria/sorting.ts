import type { BacteriaDisplayItem } from './bacteria-history';

export interface Sorting {
  mechanism: 'Quantity' | 'Alphabetical';
  order: 'asc' | 'desc';
}

/** Returns the default order: the largest amounts first, or the names from A to Z. */
export const getDefaultSorting = (mechanism: Sorting['mechanism']): Sorting => ({
  mechanism,
  order: mechanism === 'Quantity' ? 'desc' : 'asc',
});

/** Returns a sorted copy. Equal entries keep their order. */
export function sortBacteria(
  items: readonly BacteriaDisplayItem[],
  { mechanism, order }: Sorting,
): BacteriaDisplayItem[] {
  const keyOf =
    mechanism === 'Quantity'
      ? ({ history }: BacteriaDisplayItem) => history.at(-1)?.abundance_raw ?? 0
      : ({ friendlyName }: BacteriaDisplayItem) => friendlyName.toUpperCase();
  const direction = order === 'asc' ? 1 : -1;
  return [...items].sort((one, other) => {
    const [key, otherKey] = [keyOf(one), keyOf(other)];
    if (key === otherKey) return 0;
    return key < otherKey ? -direction : direction;
  });
}
