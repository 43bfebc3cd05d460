import { fireEvent, render, screen } from '@testing-library/react';

import { DSSlider } from './DSSlider';
import * as haptics from './trigger-haptic';

const slider = () => screen.getByRole('slider');

test('moves in steps within its scale, and vibrates whenever the value changes', () => {
  const pulse = jest.spyOn(haptics, 'triggerHaptic').mockResolvedValue(undefined);
  const hear = jest.fn();
  render(<DSSlider onValueChange={hear} maximumValue={5} />);
  expect(slider().getAttribute('aria-valuenow')).toBe('3');

  for (const key of ['End', 'ArrowRight', 'ArrowLeft', 'Home']) fireEvent.keyDown(slider(), { key });
  expect(hear.mock.calls.flat()).toEqual([5, 5, 4, 0]);
  expect(pulse).toHaveBeenCalledTimes(3);
  expect(slider().getAttribute('aria-valuenow')).toBe('0');
});

test.each([
  [{ maximumValue: 0 }, 'Maximum value must be greater than 0'],
  [{ initProgress: 11 }, 'Initial progress value must be between 0 and maximum value'],
  [{ initProgress: -1 }, 'Initial progress value must be between 0 and maximum value'],
])('throws for %o', (props, message) => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  expect(() => render(<DSSlider onValueChange={jest.fn()} {...props} />)).toThrow(message);
});
