import { createRecipeSchema } from './create-recipe-schema';
import { extractWebUrl } from './extract-web-url';

test.each([
  ['example.org/recipes/1', 'https://example.org/recipes/1'],
  ['http://example.org/pasta ', 'http://example.org/pasta'],
  ['Try this one: https://example.org/r?id=7 so good', 'https://example.org/r?id=7'],
  ['Chilli\nhttps://example.org/chilli', 'https://example.org/chilli'],
  ['pasta', 'https://pasta/'],
])('%s', (text, address) => expect(extractWebUrl(text).href).toBe(address));

test.each([' example.org', 'httpexample.org', 'my grandmother’s soup'])('%s isn’t a URL', (text) =>
  expect(() => extractWebUrl(text)).toThrow(),
);

test('headings and blank lines are removed from pasted ingredients', () => {
  const text = 'Ingredients:\n\n 2 eggs \n100 g flour\r\ningredients for the topping\n1 lemon';
  expect(createRecipeSchema(text).ingredients).toEqual(['2 eggs', '100 g flour', '1 lemon']);
});
