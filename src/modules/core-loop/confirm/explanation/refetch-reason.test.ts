import { getRefetchReason } from './refetch-reason';

const rows = (...ids: string[]) => ids.map((id) => ({ id, servingId: id, name: id }));
const last = { score: 55, ingredients: rows('rice', 'beans') };

it.each([
  ['first_call', 55, rows('rice'), undefined],
  [undefined, 74, last.ingredients, last],
  ['score_change_increase', 75, last.ingredients, last],
  ['score_change_decrease', 35, last.ingredients, last],
  [undefined, 0, last.ingredients, last],
  ['ingredient_removed', 55, rows('rice'), last],
  ['ingredient_changed', 55, rows('rice', 'tofu'), last],
  ['ingredient_changed', 55, rows('rice', 'beans', 'tofu'), last],
])('gives %s for a score of %i', (reason, score, ingredients, explained) => {
  expect(getRefetchReason(score, ingredients, explained)).toBe(reason);
});
