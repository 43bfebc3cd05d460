import { render, screen } from '@testing-library/react';

import { DSThemeProvider } from '../theme/DSThemeProvider';
import { DSText } from './DSText';
import { getTextDecorationLine } from './text-style';

const styleOf = (text: string) => getComputedStyle(screen.getByText(text));

test('nested tags combine their weight, slant and colour', () => {
  render(
    <DSThemeProvider paletteScheme="light">
      <DSText typography="paragraphBody" isMarkdownEnabled>
        {'plain <em><bold>both</bold></em> <strike>gone <a href="https://kiv.test/x">link</a></strike>'}
      </DSText>
    </DSThemeProvider>,
  );
  expect(styleOf('plain').fontFamily).toContain('LotaGrotesqueAlt1-Regular,');
  expect(styleOf('both').fontFamily).toContain('LotaGrotesqueAlt1-SemiBoldIt,');
  expect(styleOf('link').color).toBe('rgb(113, 25, 42)');
});

test.each([
  [undefined, 'underline', 'underline'],
  ['none', 'line-through', 'line-through'],
  ['line-through', 'underline', 'underline line-through'],
  ['underline line-through', 'underline', 'underline line-through'],
] as const)('a text with decoration %s that also gets %s ends up with %s', (current, wanted, expected) =>
  expect(getTextDecorationLine(current, wanted)).toBe(expected),
);
