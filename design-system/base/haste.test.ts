import { forgetPresses, endPress, isMeantForLastControl, noteNewView } from './haste';

const NEXT = 'next';
const CONFIRM = 'confirm';
const tap = (control: string, at: number, x = 195, since = 0) =>
  isMeantForLastControl({ control, since, at, x, y: 700 });

beforeEach(forgetPresses);

it('ignores a press on a control that has just appeared under the finger', () => {
  expect([tap(NEXT, 1000), tap(CONFIRM, 1100), tap(CONFIRM, 1400), tap(CONFIRM, 1500)]).toEqual([
    false,
    true,
    true,
    false,
  ]);
  // The member tapped twice before the new page appeared.
  expect([tap(NEXT, 5000), tap(NEXT, 5300), tap(CONFIRM, 5600)]).toEqual([false, false, true]);
  // The press lasted 300 ms. The new page appeared only when it ended.
  tap(NEXT, 9000);
  endPress(NEXT, 9300);
  expect(tap(CONFIRM, 9700)).toBe(true);
});

it('ignores a press on a new control even if it took a while to appear', () => {
  const cameAt = 2900;
  tap(NEXT, 1000);
  expect([3000, 3300, 3400].map((at) => tap(CONFIRM, at, 195, cameAt))).toEqual([true, true, false]);
  // `CONFIRM` was rendered long ago, but a sheet covered it until now.
  tap(NEXT, 5000);
  jest.spyOn(performance, 'now').mockReturnValueOnce(7000);
  noteNewView();
  expect([tap(CONFIRM, 7100), tap(CONFIRM, 7600)]).toEqual([true, false]);
});

it('accepts quick presses on the same control or in other places', () => {
  const presses = [tap('plus', 0), tap('plus', 80), tap('7', 160, 60), tap('8', 240, 120), tap('7', 320, 60)];
  expect(presses).not.toContain(true);
  forgetPresses();
  expect(tap('what the Tab key reached', 400, 60)).toBe(false);
});
