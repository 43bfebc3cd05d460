import { CapitalizeString, commaSeparatedListBuilder, simpleStripHtmlTags } from './format-text';

it('joins lists with commas and an ampersand', () => {
  expect(commaSeparatedListBuilder(['Apples', 'Pears'], true)).toBe('apples, & pears');
  expect(commaSeparatedListBuilder(['a', 'b', 'c'])).toBe('a, b, & c');
  expect([commaSeparatedListBuilder(['a']), commaSeparatedListBuilder([])]).toEqual(['a', undefined]);
});

it('capitalises texts and strips tags, and returns an empty text for other values', () => {
  expect([CapitalizeString('breakfast time'), CapitalizeString(undefined)]).toEqual(['Breakfast time', '']);
  expect(simpleStripHtmlTags('<p class="a">2 < 3</p> apples<br')).toBe('2  apples');
  expect(simpleStripHtmlTags(null)).toBe('');
});
