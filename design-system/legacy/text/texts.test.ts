import { AvoidOrphans } from './avoid-orphans';
import { getDescriptor } from './descriptor';
import { formatVideotime } from './format-videotime';

test('getDescriptor leaves out what is absent, but not what is empty', () => {
  expect(getDescriptor('5 min')).toBe('5 min');
  expect(getDescriptor(['5 min', undefined, '', 'Lunch', null])).toBe('5 min ·  · Lunch');
  expect(getDescriptor([])).toBe('');
});

test('formatVideotime gives minutes and seconds', () => {
  expect([5, 59.9, 75, 3725].map(formatVideotime)).toEqual(['0:05', '0:59', '1:15', '62:05']);
});

test.each([
  ['one two three', 'one two three'],
  ['one two three four', 'one two three\u00A0four'],
  ['one two three four\nfive', 'one two three four\nfive'],
])('keeps the last words of %j together', (text, kept) => expect(AvoidOrphans(text)).toBe(kept));
