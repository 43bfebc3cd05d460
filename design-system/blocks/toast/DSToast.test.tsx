import { act, fireEvent, render, screen } from '@testing-library/react';

import { DSToast } from './DSToast';

const FADE = 300;
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['a plain one after 2.5 seconds', {}, 2500],
  ['one with an action after 3.5 seconds', { CTA2: { label: 'Undo' } }, 3500],
  ['one with its own timeout after that time', { CTA1: { label: 'Undo' }, timeout: 6000 }, 6000],
])('the toast disappears by itself: %s', async (_, props, time) => {
  const onDismiss = jest.fn();
  render(<DSToast message="Saved" onDismiss={onDismiss} {...props} />);

  await pass(time - 10);
  expect(onDismiss).not.toHaveBeenCalled();
  await pass(10 + FADE);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test.each([
  ['at any time', 60_000, null],
  ['while the toast is already fading', 2600, 2500],
])('an action pressed %s runs once, after onDismiss', async (_, pressedAfter, timeout) => {
  const calls: string[] = [];
  const undo = { label: 'Undo', onPress: () => calls.push('undo') };
  render(<DSToast message="Deleted" CTA1={undo} timeout={timeout} onDismiss={() => calls.push('dismiss')} />);

  await pass(pressedAfter);
  fireEvent.click(screen.getByRole('button', { name: 'Undo' }));
  fireEvent.click(screen.getByRole('button', { name: 'Undo' }));
  await pass(FADE);
  expect(calls).toEqual(['dismiss', 'undo']);
});

test('an action still runs if another toast replaces this one', async () => {
  const undo = jest.fn();
  const { rerender } = render(<DSToast key="1" message="Deleted" CTA1={{ label: 'Undo', onPress: undo }} />);
  fireEvent.click(screen.getByRole('button', { name: 'Undo' }));
  rerender(<DSToast key="2" message="Saved" />);
  await pass(FADE);
  expect(undo).toHaveBeenCalledTimes(1);
});

test("doesn't call onDismiss after it was unmounted", async () => {
  const onDismiss = jest.fn();
  const { unmount } = render(<DSToast message="Saved" onDismiss={onDismiss} />);
  await pass(2600);
  unmount();
  await pass(FADE);
  expect(onDismiss).not.toHaveBeenCalled();
});
