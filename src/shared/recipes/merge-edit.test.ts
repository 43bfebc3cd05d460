import type { PlainServing } from '~/domain/meal/serving';

import { mergeEdit } from './merge-edit';

const serving = (id: string, quantity = '1'): PlainServing => ({ id, food: { id, name: id }, quantity });
const soup = (servings: PlainServing[]) => ({ id: 'soup', name: 'Soup', number_of_servings: 2, servings });

test('if two phones change a recipe, the changes of both are kept', () => {
  const before = soup(['kale', 'leek', 'oats', 'peas', 'rice'].map((id) => serving(id)));
  const after = soup([
    serving('kale', '2'),
    serving('oats', '2'),
    serving('peas'),
    serving('rice'),
    serving('salt'),
  ]);
  const there = [
    serving('kale', '3'),
    serving('leek'),
    serving('oats'),
    serving('peas', '3'),
    serving('tofu'),
  ];
  const stored = { ...soup(there), name: 'Green soup', is_favourite: false };
  expect(mergeEdit({ before, after: { ...after, number_of_servings: 4 }, stored })).toMatchObject({
    name: 'Green soup',
    number_of_servings: 4,
    is_favourite: false,
    servings: [
      serving('kale', '2'),
      serving('oats', '2'),
      serving('peas', '3'),
      serving('salt'),
      serving('tofu'),
    ],
  });
});
