import { test } from 'node:test';

import { openApp } from './support/app.ts';
import { goTo } from './support/go-to.ts';
import { signIn } from './support/sign-in.ts';

test('the back button goes back one screen at a time, and leaves the app from the first one', async (t) => {
  const { page } = await openApp(t);
  const launch = page.getByTestId('button-login');
  const login = page.getByTestId('welcome-email-btn');
  await launch.click();
  await login.click();
  await page.getByTestId('email-id-input').fill('fiona@kiv.test');

  await page.goBack();
  await login.waitFor();
  await page.goBack();
  await launch.waitFor();
  await page.goBack();
  await page.waitForURL('about:blank');
});

test('two quick taps on the way back close one screen, also where the one below has its own way back there', async (t) => {
  const { page } = await openApp(t);
  await signIn(page, 'rosa@kiv.test');
  await page.getByRole('tab', { name: 'Diary' }).waitFor();
  const stands = (route: string) =>
    page.waitForFunction(`journeyHandle.navigationRef.getCurrentRoute().name === '${route}'`);
  for (const route of ['Profile', 'UserSettings', 'Membership']) {
    await goTo(page, route);
    await stands(route);
  }
  const goBack = page.getByRole('button', { name: 'Go back' }).last();
  await goBack.click({ trial: true });
  const { x, y } = (await goBack.boundingBox())!;
  /** Taps there, at a moment of the member's own: a busy machine hears of it later. */
  const tap = (at: number) =>
    page.evaluate(
      (place) => {
        const click = new MouseEvent('click', { bubbles: true, cancelable: true, ...place });
        Object.defineProperty(click, 'timeStamp', { value: place.at });
        document.elementFromPoint(place.clientX, place.clientY)?.dispatchEvent(click);
      },
      { clientX: x + 10, clientY: y + 10, at },
    );

  await tap(1000);
  await stands('UserSettings');
  // By now it lands on the way back of the screen below.
  await page.waitForTimeout(1000);
  await tap(1150);
  await page.waitForTimeout(500);
  await stands('UserSettings');
  await tap(2000);
  await stands('Profile');
});
