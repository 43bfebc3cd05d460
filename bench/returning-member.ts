import type { Database } from '../backend/kept/database.ts';
import { openApp } from '../e2e/support/app.ts';
import { signIn } from '../e2e/support/sign-in.ts';
import { slowDown, watchLook } from '../e2e/support/slow-phone.ts';
import { median, type Figure } from './figures.ts';
import { addHistory } from './history.ts';
import { visit } from './visit.ts';

const ROUNDS = 5;

interface Arrival {
  /**
   * Selector of a button on the first screen. When it is visible, the splash has gone. When it looks pressed
   * after a touch, the screen can be used.
   */
  control: string;
  /** Selector of an element that must contain text before the screen counts as usable. */
  content: string;
}

/**
 * Runs in the page. Measures the time from the last frame of the splash until the first screen shows its
 * content and responds to a touch.
 */
function watchArrival({ control, content }: Arrival) {
  let splashEnd = 0;
  let isPressed: (() => boolean) | undefined;

  const isInView = (element: Element | null): element is Element =>
    element !== null && element.checkVisibility() && element.getBoundingClientRect().left < innerWidth;

  function press(button: Element) {
    const looksPressed = watchLook(button);
    const touches = [new Touch({ identifier: 1, target: button })];
    button.dispatchEvent(new TouchEvent('touchstart', { bubbles: true, touches, changedTouches: touches }));
    return looksPressed;
  }

  function look(frameAt: number) {
    const button = document.querySelector(control);
    if (isInView(button)) isPressed ??= press(button);
    else splashEnd = frameAt;

    const text = document.querySelector(content);
    const isUsable = isPressed?.() && isInView(text) && text.textContent !== '';
    if (isUsable) Object.assign(globalThis, { usableAfter: frameAt - splashEnd });
    else requestAnimationFrame(look);
  }
  requestAnimationFrame(look);
}

const measureArrival = (
  name: string,
  username: string,
  arrival: Arrival,
  addData?: (database: Database) => void,
) =>
  visit(async (scope): Promise<Figure> => {
    const { page } = await openApp(scope, { addData });
    await signIn(page, `${username}@kiv.test`);
    await page.locator(arrival.control).first().waitFor();
    await slowDown(page);
    await page.addInitScript(`${watchLook}; (${watchArrival})(${JSON.stringify(arrival)})`);
    const times = [];
    for (let round = 0; round < ROUNDS; round += 1) {
      await page.reload();
      const time = await page.waitForFunction(() => (globalThis as { usableAfter?: number }).usableAfter);
      times.push((await time.jsonValue()) ?? Number.NaN);
    }
    return { name, value: median(times), goal: 100, unit: 'ms' };
  });

export const measureReturningMember = async (): Promise<Figure[]> => {
  const control = '[data-testid="add-meal-fab"] [role="button"]';
  const home = { control, content: '[data-testid="companion-screen-header"]' };
  const diary = { control, content: '[data-testid="day-picker"]' };
  return [
    await measureArrival('free member’s home', 'frank', {
      control: '[data-testid="log-button"]',
      content: '[aria-label^="Total beans"]',
    }),
    await measureArrival('paying member’s home', 'rosa', home),
    await measureArrival('paying member’s home after two years', 'rosa', home, addHistory('rosa')),
    await measureArrival('diary on the test day', 'bella', diary),
    await measureArrival('diary with 5,000 events', 'bella', diary, addHistory('bella')),
  ];
};
