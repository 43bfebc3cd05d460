import { test } from 'node:test';

import type { Locator } from 'playwright-core';

import { openApp } from './support/app.ts';
import { waitUntilStill } from './support/wait-until-still.ts';
import { fakeCamera } from './support/fake-camera.ts';
import { FRANKS_BEANS } from './support/franks-beans.ts';
import { choosePhoto } from './support/photographed-meal.ts';
import { signIn } from './support/sign-in.ts';

interface Step {
  /** Part of the path of the request that is slow or fails. */
  path: string;
  act: () => Promise<unknown>;
  /** Message that the app shows if the request fails. */
  word: string;
  /** How the member tries again. Default: `act`. */
  again?: () => Promise<unknown>;
  arrival: Locator;
}

for (const fault of ['offline', 'slow'] as const) {
  test(`nothing is lost or doubled if requests from the sign-in to the streak are ${fault} once`, async (t) => {
    const camera = fakeCamera(t);
    await camera.showMeal('stir-fry');
    const { page, control } = await openApp(t, camera);
    await control({ recognition_pause: 100 });
    /** Returns the last button with this name that isn't busy. Busy buttons ignore taps. */
    const button = (name: string | RegExp) =>
      page.getByRole('button', { name }).and(page.locator(':not([aria-busy=true])')).last();

    async function take({ path, act, word, again = act, arrival }: Step) {
      await control({ fault, path, times: 1 });
      await act();
      if (fault === 'offline') {
        await page.getByText(word).waitFor();
        await again();
      }
      await arrival.waitFor();
    }

    await take({
      path: 'signInWithPassword',
      act: () => signIn(page, 'frank@kiv.test'),
      word: 'Unexpected error while logging in.',
      again: async () => {
        await page.getByText('Dismiss').click();
        await page.getByTestId('email-login-button').click();
      },
      arrival: button(`Total beans ${FRANKS_BEANS}.`),
    });
    await take({
      path: 'plant-diversity',
      act: () => button(/^Plants this week: [1-9]/).click(),
      word: 'This didn’t load',
      // The app may try again by itself first, which removes the button.
      again: () =>
        Promise.any([
          button('Try again').click(),
          page.getByText('This didn’t load').waitFor({ state: 'detached' }),
        ]),
      arrival: page.getByRole('heading', { name: /^Plant diversity: [1-9]/ }),
    });
    await page.goBack();
    await take({
      path: 'purchase/level',
      act: () => button('Level up for 50 beans').click(),
      word: 'Sorry, something went wrong',
      arrival: page.getByText('You’ve leveled up!'),
    });
    await page.getByText('You’ve leveled up!').click();
    await button('Continue').click();
    await page.getByText('High fiber foods').waitFor();
    await button('Continue').click();
    await button('Total beans 500.').waitFor();

    await waitUntilStill(page);
    await page.getByTestId('log-button').click();
    await take({
      path: '/photo-store/',
      act: () => choosePhoto(page, 'stir-fry'),
      word: 'We couldn’t read your photo.',
      arrival: button('Log meal'),
    });
    await take({
      path: 'v3/meals',
      act: () => button('Log meal').click(),
      word: 'Your meal wasn’t saved.',
      arrival: button('Continue'),
    });
    await button('Continue').click();
    await page.getByText('You collected').waitFor();
    await button('Continue').click();
    await button('One more to go').click();
    await button('Mindful eating streak: 13.').waitFor();
    await button('Meals today: 1.').waitFor();
  });
}
