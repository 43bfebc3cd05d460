import { endHaste, endPress, isHasty } from './haste';

const NEXT = 'next';
const CONFIRM = 'confirm';
const tap = (control: string, at: number, x = 195) => isHasty({ control, at, x, y: 700 });

beforeEach(endHaste);

it('leaves out what came under an impatient thumb, until it has been there for a moment', () => {
  expect([tap(NEXT, 1000), tap(CONFIRM, 1100), tap(CONFIRM, 1400), tap(CONFIRM, 1500)]).toEqual([
    false,
    true,
    true,
    false,
  ]);
  // The page took a while to come, and the thumb went on.
  expect([tap(NEXT, 5000), tap(NEXT, 5300), tap(CONFIRM, 5600)]).toEqual([false, false, true]);
  // The thumb rested on the button, and the page came only as it left.
  tap(NEXT, 9000);
  endPress(NEXT, 9300);
  expect(tap(CONFIRM, 9700)).toBe(true);
});

it('keeps nobody from quick work', () => {
  const presses = [tap('plus', 0), tap('plus', 80), tap('7', 160, 60), tap('8', 240, 120), tap('7', 320, 60)];
  expect(presses).not.toContain(true);
  endHaste();
  expect(tap('what the Tab key reached', 400, 60)).toBe(false);
});
