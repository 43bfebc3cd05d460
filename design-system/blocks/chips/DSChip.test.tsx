import { act, fireEvent, render, screen } from '@testing-library/react';

import { setFontScale } from '../../base/font-scale';
import { DSChip, type DSChipProps } from './DSChip';

const chip = () => screen.getByRole('button');

test.each<[Partial<DSChipProps>, number | undefined]>([
  [{ text: '7' }, 32],
  [{ iconName: 'Plus', text: 'Add' }, 32],
  [{ text: '10' }, undefined],
  [{ text: '7', leftIconName: 'Plus' }, undefined],
  [{ text: '7', isFullWidth: true }, undefined],
])('with %o, the chip has a width of %p', (props, width) => {
  render(<DSChip size="M" onPress={jest.fn()} {...props} />);
  expect(chip().style.width).toBe(width ? `${width}px` : '');
});

test('a round chip grows with the font size, up to twice its size', () => {
  render(<DSChip size="M" text="7" onPress={jest.fn()} />);
  for (const [scale, width] of [
    [1.5, '48px'],
    [3, '64px'],
    [1, '32px'],
  ] as const) {
    act(() => setFontScale(scale));
    expect(chip().style.width).toBe(width);
  }
});

test('tells screen readers that it is selected, and is pressable unless it is disabled or has no onPress', () => {
  const select = jest.fn();
  const { rerender } = render(<DSChip size="M" text="Vegan" isSelected onPress={select} />);
  expect(chip().getAttribute('aria-pressed')).toBe('true');
  fireEvent.click(chip());
  rerender(<DSChip size="M" text="Vegan" isDisabled onPress={select} />);
  fireEvent.click(chip());
  expect(select).toHaveBeenCalledTimes(1);

  rerender(<DSChip size="M" text="Vegan" isSelected />);
  expect(screen.queryByRole('button')).toBeNull();
});
