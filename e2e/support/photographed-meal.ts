import type { Page } from 'playwright-core';

import { openApp, type RunningApp, type Scope } from './app.ts';
import { fakeCamera, mealPicture } from './fake-camera.ts';
import { createReader } from './create-reader.ts';
import { signIn } from './sign-in.ts';

/** Leaves the confirm screen with the back button, without logging the meal. */
export async function discardMeal(page: Page) {
  await page.goBack();
  await page.getByRole('button', { name: 'Leave' }).click();
}

/** Picks a meal's photo from the gallery, on the capture screen. */
export async function choosePhoto(page: Page, name: string) {
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByTestId('photo-roll').click(),
  ]);
  await chooser.setFiles(mealPicture(name));
}

const todaysMeals = () => {
  const midnight = new Date().setHours(0, 0, 0, 0);
  const query = { from: new Date(midnight), to: new Date(midnight + 86_399_999) };
  return `/monolith/api/kiv_app/v3/meals/?from=${query.from.toISOString()}&to=${query.to.toISOString()}`;
};

interface StoredMeal {
  name: string;
  meal_type: string;
  photo?: { id: string } | null;
  dishes: {
    servings: { food: { name: string }; quantity: string; serving_size: { name: string } | null }[];
  }[];
}

/**
 * Returns functions that read the member's meals and beans from the backend. Call it before the member signs
 * in.
 */
export function watchDiary(app: RunningApp) {
  const read = createReader(app);
  return {
    meals: () => read<StoredMeal[]>(todaysMeals()),
    meal: (id: string) => read<StoredMeal>(`/monolith/api/kiv_app/v3/meals/${id}/`),
    async beans() {
      const { wallet } = await read<{ wallet: { currency: string; balance: number }[] }>(
        '/gateway/rewards-service/public/v1/rewards',
      );
      return wallet.find(({ currency }) => currency === 'BEAN')?.balance ?? 0;
    },
  };
}

/**
 * Signs in a member without meals, and opens the capture screen. If `photo` is given, picks it, which opens
 * the confirm screen.
 */
export async function photographMeal(scope: Scope, photo?: string) {
  const camera = fakeCamera(scope);
  await camera.showMeal('stir-fry');
  const app = await openApp(scope, { browserArguments: camera.browserArguments });
  await app.control({ recognition_pause: 100 });
  const diary = watchDiary(app);
  await signIn(app.page, 'fiona@kiv.test');
  await app.page.getByTestId('log-button').click();
  if (photo) await choosePhoto(app.page, photo);
  return { ...app, diary, ...confirmScreen(app.page) };
}

/** Returns the controls of the confirm screen. */
function confirmScreen(page: Page) {
  return {
    logButton: page.getByRole('button', { name: 'Log meal' }),
    /** The sheet in which the member chooses the quantity of an ingredient. */
    sheet: page.getByRole('dialog'),
    saveButton: page.getByTestId('modal-save-button'),
    quantity: page.getByRole('textbox', { name: 'Enter quantity' }),
    /** Returns the row of the ingredient with exactly this name. */
    row: (name: string) =>
      page
        .getByRole('button')
        .filter({ has: page.getByText(name, { exact: true }) })
        .first(),
    async find(term: string, food: string) {
      await page.getByPlaceholder('Search for a food').fill(term);
      await page
        .getByRole('button')
        .filter({ has: page.getByText(food, { exact: true }) })
        .click();
    },
  };
}
