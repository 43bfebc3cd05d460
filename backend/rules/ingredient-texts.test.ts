import { readDescription, readIngredient } from './ingredient-texts.ts';

test.each([
  ['250 ml milk', 'Semi-skimmed milk', 250, 'ml'],
  ['1½ kg potatoes, peeled', 'Potatoes', 1500, 'g'],
  ['2 x 400 g tins of chickpeas', 'Chickpeas', 800, 'g'],
  ['butter, 50g', 'Butter', 50, 'g'],
  ['500g/1lb 2oz beef mince', 'Beef mince', 500, 'g'],
  ['1 (15-ounce) can black beans, drained', 'Black beans', 15, 'oz'],
  ['2-3 tbsp olive oil', 'Olive oil', 2.5, 'us tbsp'],
  ['1-1/2 cups milk', 'Semi-skimmed milk', 1.5, 'us cup'],
  ['½-1½ cups milk', 'Semi-skimmed milk', 1, 'us cup'],
  ['1,200ml milk', 'Semi-skimmed milk', 1200, 'ml'],
  ['0,125 l milk', 'Semi-skimmed milk', 125, 'ml'],
  ['3 garlic cloves, crushed', 'Garlic', 3, 'clove'],
  ['½ avocado', 'Avocado', 1, 'half'],
  ['1 mango', 'Mango', 300, 'g'],
  ['• an egg (beaten)', 'Eggs', 1, 'egg'],
  ['a handful of strawberries', 'Strawberries', 1, 'handful'],
  ['400 ml chicken stock', undefined, 400, 'ml'],
  ['plum juice', undefined, undefined, undefined],
])('%s', (line, food, quantity, measure) => {
  const read = readIngredient(line);
  expect([read.food?.name, read.quantity, read.unit ?? read.portion?.name]).toEqual([
    food,
    quantity,
    measure,
  ]);
});

test.each([
  ['ramen from the corner shop', 'Ramen', ['Ramen']],
  ['Ramen with tofu and an egg (Made in a restaurant)', 'Ramen', ['Ramen', 'Tofu', 'Eggs']],
  ['Buddha bowl with rice and tofu', 'Buddha bowl', ['White rice', 'Tofu']],
  [
    'Mango and black bean quinoa salad',
    'Mango and black bean quinoa salad',
    ['Mango', 'Black beans', 'Quinoa'],
  ],
  ['Salmon bowl with salmon, rice and cucumber', 'Salmon bowl', ['Salmon', 'White rice', 'Cucumber']],
  ['quattro formaggi pizza', 'Quattro formaggi pizza', ['Pizza']],
  ['200 g chickpeas and some stardust', 'Chickpeas', ['Chickpeas', 'some stardust']],
])('%s', (text, name, foods) => {
  const read = readDescription(text);
  expect(read.name).toBe(name);
  expect(read.ingredients.map(({ food, text: line }) => food?.name ?? line)).toEqual(foods);
});
