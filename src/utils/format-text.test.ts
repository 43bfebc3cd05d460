import {
  AvoidOrphans,
  CapitalizeString,
  commaSeparatedListBuilder,
  getDescriptor,
  simpleStripHtmlTags,
} from './format-text';

it('joins lists and descriptors', () => {
  expect(commaSeparatedListBuilder(['Apples', 'Pears'], true)).toBe('apples, & pears');
  expect(commaSeparatedListBuilder(['a', 'b', 'c'])).toBe('a, b, & c');
  expect([commaSeparatedListBuilder(['a']), commaSeparatedListBuilder([])]).toEqual(['a', undefined]);
  expect(getDescriptor(['Task', null, undefined, 'Overdue'])).toBe('Task · Overdue');
});

it.each([
  ['one two three', 'one two three'],
  ['one two three four', 'one two three\u00A0four'],
  ['one two three four\nfive', 'one two three four\nfive'],
])('keeps the last words of %j together', (text, kept) => expect(AvoidOrphans(text)).toBe(kept));

it('capitalises and strips tags; what is no text gives an empty one', () => {
  expect([CapitalizeString('breakfast time'), CapitalizeString(undefined)]).toEqual(['Breakfast time', '']);
  expect(simpleStripHtmlTags('<p class="a">2 < 3</p> apples<br')).toBe('2  apples');
  expect(simpleStripHtmlTags(null)).toBe('');
});
