import { getDisplayedItems } from './get-displayed-items';

/**
 * Returns the slots as text: a food as its number, the tile for n more foods as "+n", and an empty slot as
 * "·". Also returns `lastAnimatedItemIndex`.
 */
function draw(count: number, displayAll: boolean) {
  const foods = Array.from({ length: count }, (_, index) => ({ id: `${index + 1}`, name: 'Food' }));
  const { displayedItems, lastAnimatedItemIndex } = getDisplayedItems(foods, displayAll);
  const slots = displayedItems.map((item) => {
    if (!item) return '·';
    return 'placeholder' in item ? `+${item.remainingCount}` : item.id;
  });
  return [slots.join(' '), lastAnimatedItemIndex];
}

it.each([
  [0, false, '', -1],
  [2, false, '1 2 · · ·', 1],
  [5, false, '1 2 3 4 5', 4],
  [6, false, '1 2 3 4 +2', 4],
  [21, false, '1 2 3 4 +17', 4],
  [6, true, '1 2 3 4 5 6 · · · ·', 9],
])('shows %i foods (all of them: %p) as "%s"', (count, displayAll, slots, last) => {
  expect(draw(count, displayAll)).toEqual([slots, last]);
});
