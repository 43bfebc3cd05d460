import { act, fireEvent, render, screen } from '@testing-library/react';

import { DSButton } from './DSButton';

const button = () => screen.getByRole('button', { name: 'Save' });
const settle = () => act(() => jest.advanceTimersByTimeAsync(100));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('is busy, and ignores taps, until the handler has settled', async () => {
  let finish = () => {};
  const save = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  render(<DSButton variant="primary" size="xl" text="Save" slowText="Still saving…" onPress={save} />);

  fireEvent.click(button());
  fireEvent.click(button());
  await settle();
  expect(button().getAttribute('aria-busy')).toBe('true');
  expect(save).toHaveBeenCalledTimes(1);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  screen.getByRole('button', { name: 'Still saving…' });

  finish();
  await settle();
  fireEvent.click(button());
  expect(save).toHaveBeenCalledTimes(2);
});

test('a disabled button calls only onDisabledPress', () => {
  const save = jest.fn();
  const explain = jest.fn();
  render(
    <DSButton variant="primary" size="xl" text="Save" isDisabled onPress={save} onDisabledPress={explain} />,
  );

  fireEvent.click(button());
  fireEvent.click(button());
  expect(explain).toHaveBeenCalledTimes(2);
  expect(save).not.toHaveBeenCalled();
  expect(button().getAttribute('aria-disabled')).toBe('true');
});
