import { AvoidOrphans } from './avoid-orphans';

test.each([
  ['one two three', 'one two three'],
  ['one two three four', 'one two three\u00A0four'],
  ['one two three four\nfive', 'one two three four\nfive'],
])('keeps the last words of %j together', (text, kept) => expect(AvoidOrphans(text)).toBe(kept));
