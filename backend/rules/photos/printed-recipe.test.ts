import { readFileSync } from 'node:fs';

import sharp from 'sharp';

import { readPrintedRecipe } from './printed-recipe.ts';
import { readRecipePhoto } from './recognition.ts';

const { signal } = new AbortController();

test('reads a curved page that lies on its side in the shade, even if the member before gave up', async () => {
  const photo = await sharp(readFileSync('backend/rules/photos/printed-recipe.test.jpeg'))
    .rotate(90)
    .toBuffer();
  const other = new AbortController();
  const given = readRecipePhoto(photo, other.signal);
  const read = readRecipePhoto(photo, signal);
  setTimeout(() => other.abort(), 50);
  await expect(given).rejects.toThrow();
  expect(await read).toEqual({
    name: 'Tomato rice with eggs',
    serves: 4,
    ingredients: [
      '2 tbsp olive oil',
      '1½ cups rice',
      '1 onion, finely chopped',
      // In this font, “¼” looks much like “½”.
      '? tsp smoked paprika',
      '400g tin chopped tomatoes',
      '½ a lemon, cut into wedges',
      '4 large eggs',
      'Salt and black pepper',
    ],
    steps: [
      'Heat the oil in a large pan, and fry the onion over a medium heat for 10 minutes until it is soft.',
      'Add the rice, the paprika and the tomatoes. Pour in 600ml of water, cover the pan, and simmer for 20 minutes.',
      'Break the eggs on top, and cook them for 5 minutes more. Serve with the lemon.',
    ],
  });
}, 30_000);

test('pictures without text, very thin ones and broken files show no recipe', async () => {
  const thin = await sharp({ create: { width: 900, height: 3, channels: 3, background: '#333' } })
    .jpeg()
    .toBuffer();
  const photos = [
    new Uint8Array([0xff, 0xd8, 0xff, 0]),
    thin,
    readFileSync('assets/images/pre-defined-meals/stir-fry.jpeg'),
  ];
  for (const photo of photos) expect(await readRecipePhoto(photo, signal)).toBeUndefined();
}, 30_000);

test.each([
  ['2 thsp oil', '2 tbsp oil'],
  ['| tsp salt', '1 tsp salt'],
  ['8 02 cream cheese', '8 oz cream cheese'],
  ['3609 flour', '360g flour'],
  ['129 ml cream', '129 ml cream'],
  ['14 cups flour', '? cups flour'],
  ['1 ¥: cups rice', '? cups rice'],
  ['2 – 3 apples', '2 – 3 apples'],
  ['Ya cup milk', '? cup milk'],
  ['5 cup sugar', '? cup sugar'],
  ['2 cups sugar', '2 cups sugar'],
])('if “%s” is read on a page, the ingredient is “%s”', (read, ingredient) => {
  const page = ['Cake', '2 eggs', '100g butter', read].map((text) => ({
    text,
    size: text === 'Cake' ? 30 : 10,
  }));
  expect(readPrintedRecipe(page)?.ingredients).toEqual(['2 eggs', '100g butter', ingredient]);
});
