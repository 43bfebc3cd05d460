import { AvoidOrphans } from './avoid-orphans';

test.each([
  ['one two three', 'one two three'],
  ['one two three four', 'one two three\u00A0four'],
  ['one two three four\nfive', 'one two three four\nfive'],
])('adds a no-break space to %j only if it is needed', (text, kept) => expect(AvoidOrphans(text)).toBe(kept));
