import { openApp } from '../e2e/support/app.ts';
import { signIn } from '../e2e/support/sign-in.ts';
import { slowDown } from '../e2e/support/slow-phone.ts';
import { median, type Figure } from './figures.ts';
import { visit } from './visit.ts';

const ROUNDS = 5;

/** In the page: from the splash's last frame until the home screen shows its numbers and answers a press. */
function watchArrival() {
  let splashEnd = 0;
  let isPressed: (() => boolean) | undefined;

  const isInView = (element: Element | null): element is Element =>
    element !== null && element.checkVisibility() && element.getBoundingClientRect().left < innerWidth;

  function press(button: Element) {
    const look = () => getComputedStyle(button).backgroundColor;
    const before = look();
    const touches = [new Touch({ identifier: 1, target: button })];
    button.dispatchEvent(new TouchEvent('touchstart', { bubbles: true, touches, changedTouches: touches }));
    return () => look() !== before;
  }

  function look(frameAt: number) {
    const button = document.querySelector('[data-testid="log-button"]');
    if (isInView(button)) isPressed ??= press(button);
    else splashEnd = frameAt;

    const beans = document.querySelector('[aria-label^="Total beans"]');
    const isUsable = isPressed?.() && isInView(beans) && beans.textContent !== '';
    if (isUsable) Object.assign(globalThis, { usableAfter: frameAt - splashEnd });
    else requestAnimationFrame(look);
  }
  requestAnimationFrame(look);
}

export const measureReturningMember = () =>
  visit(async (scope): Promise<Figure[]> => {
    const { page } = await openApp(scope);
    await signIn(page, 'frank@kiv.test');
    await page.getByTestId('log-button').waitFor();
    await slowDown(page);
    await page.addInitScript(watchArrival);
    const times = [];
    for (let round = 0; round < ROUNDS; round += 1) {
      await page.reload();
      const time = await page.waitForFunction(() => (globalThis as { usableAfter?: number }).usableAfter);
      times.push((await time.jsonValue()) ?? Number.NaN);
    }
    return [{ name: 'home usable after the splash', value: median(times), goal: 100, unit: 'ms' }];
  });
