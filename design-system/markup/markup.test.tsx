import { fireEvent, render, screen } from '@testing-library/react';

import { DSText } from '../blocks/text/DSText';
import { parseHtml } from './parse-html';

const styleOf = (text: string) => getComputedStyle(screen.getByText(text));

test('reads nested tags with their attributes', () => {
  expect(parseHtml('See <a href="https://kiv.test/x" rel=me>our <bold>guide</bold></a>, 2 < 3')).toEqual([
    { type: 'text', content: 'See ' },
    {
      type: 'tag',
      name: 'a',
      attrs: { href: 'https://kiv.test/x' },
      children: [
        { type: 'text', content: 'our ' },
        { type: 'tag', name: 'bold', attrs: {}, children: [{ type: 'text', content: 'guide' }] },
      ],
    },
    { type: 'text', content: ', 2 ' },
    { type: 'text', content: ' 3' },
  ]);
});

test('shows the whole text if a tag is never closed, or closed once too often', () => {
  const { container } = render(
    <DSText typography="p2Light" isMarkdownEnabled>
      {'</p>Eat <bold>more<br>plants'}
    </DSText>,
  );
  expect(container.textContent).toBe('Eat moreplants');
  expect(styleOf('plants').fontFamily).toContain('LotaGrotesqueAlt1-Regular');
});

test('updates a number that was equal to the one beside it', () => {
  const progress = (done: number) => (
    <DSText typography="p2Light" isMarkdownEnabled>{`<bold>${done}</bold> of <bold>3</bold> done`}</DSText>
  );
  const { container, rerender } = render(progress(3));
  rerender(progress(2));
  expect(container.textContent).toBe('2 of 3 done');
});

test('bold and italic tags choose the font file, depending on their order', () => {
  render(
    <DSText typography="p2Light" isMarkdownEnabled>
      {'plain <bold><italic>bold first</italic></bold> <em><strong>italic first</strong></em>'}
    </DSText>,
  );
  expect(styleOf('plain').fontFamily).toContain('LotaGrotesqueAlt1-Light,');
  expect(styleOf('bold first').fontFamily).toContain('LotaGrotesqueAlt1-RegularIt,');
  expect(styleOf('italic first').fontFamily).toContain('LotaGrotesqueAlt1-LightIt,');
});

test('numbers the items of a list, and calls the link handler with the address', () => {
  const open = jest.fn();
  const { container } = render(
    <DSText typography="p2Light" isMarkdownEnabled onPressUrl={open}>
      {'<ol>\n<li>Soak</li>\n<li>Read <a href="https://kiv.test/x">more</a></li></ol>'}
    </DSText>,
  );
  expect(container.textContent).toBe('1. Soak2. Read more');
  fireEvent.click(screen.getByRole('link', { name: 'more' }));
  expect(open).toHaveBeenCalledWith('https://kiv.test/x');
});
