import assert from 'node:assert/strict';
import { existsSync } from 'node:fs';
import { suite, test } from 'node:test';

import type { Page } from 'playwright-core';

import type { Database } from '../backend/kept/database.ts';
import { keepMeal } from '../backend/kept/diary.ts';
import { meals } from '../backend/kept/meals.ts';
import { openApp } from './support/app.ts';
import { waitUntilStill } from './support/wait-until-still.ts';
import { goTo } from './support/go-to.ts';
import { screens, searchScreens } from './support/screen-table.ts';
import { signIn } from './support/sign-in.ts';

declare const journeyHandle: { navigationRef: { goBack: () => void } };

const homes = { rosa: 'HomeTabs', frank: 'FreemiumTabNavigator' } as const;
type Member = keyof typeof homes;

/** Number of phones for each member. They share the screens to visit, which saves time. */
const PHONES = { rosa: 3, frank: 1 } as const;

interface Visit {
  isTab: boolean;
  to: [route: string, params?: object];
  shows: string | RegExp;
  meanwhile?: string | RegExp;
}

function visitsOf(member: Member) {
  const visits: Visit[] = [];
  for (const [screen, line] of Object.entries(screens)) {
    if (typeof line === 'string' || !('by' in line) || line.by !== member) continue;
    const { params, isTab = false } = line;
    visits.push({ ...line, isTab, to: isTab ? [homes[member], { screen, params }] : [screen, params] });
  }
  for (const [screen, line] of Object.entries(searchScreens)) {
    if (member !== 'rosa' || typeof line === 'string' || !('shows' in line)) continue;
    visits.push({ ...line, isTab: false, to: ['SearchStack', { screen, params: line.params }] });
  }
  return visits;
}

/**
 * These texts are false for both members: they say that there is no data, or ask for data that the member has
 * already given.
 */
const FALSE_TEXTS =
  /^(Be the first to post|Log your meals|Nothing to buy yet|Tell us how long you sleep.*|No meals yet|Not yet scored|0 meals logged|0 added|Your plan is empty|Nothing here yet|If you can’t find a food.*|.*not logged any mindful meals.*)$/;

const SERVICES = ['/gateway/', '/unified/', '/cms', '/monolith/'];

function addLunchOfToday(database: Database) {
  for (const username of ['rosa', 'frank']) {
    const [eaten] = meals(database).all({ username }, { limit: 1 });
    const now = new Date().toISOString();
    keepMeal(database, {
      ...eaten!,
      id: `today-${username}`,
      name: 'Lunch of today',
      start_at: now,
      logged_at: now,
    });
  }
}

/** Returns the element with this text, label or title on the current screen. Screens below it are inert. */
function inView(page: Page, text: string | RegExp) {
  const open = page.locator(':not([inert] *)');
  const found = open.getByText(text).or(open.getByLabel(text)).or(open.getByTitle(text));
  return found.filter({ visible: true }).last();
}

const ANOTHER_TRY = /^(Try again|Retry)$/;

/** Waits until the text is visible. Closes an announcement that may cover it. */
async function see(page: Page, text: string | RegExp) {
  const announcement = page.getByRole('dialog').filter({ visible: true });
  await inView(page, text).or(announcement).last().waitFor();
  if ((await announcement.count()) > 0) await page.keyboard.press('Escape');
  await inView(page, text).waitFor();
}

/** Returns the Home tab. It is only visible while no screen covers the tabs. */
const tabs = (page: Page) => inView(page, /^Home( tab)?$/);

const wheel = (page: Page) =>
  page.locator(':not([inert] *)[role=progressbar]:not([aria-valuenow])').filter({ visible: true }).first();

/** Opens each screen and checks it with `look`. Returns a message for each screen that failed. */
async function tour(page: Page, visits: Visit[], when: string, look: (visit: Visit) => Promise<void>) {
  const lost: string[] = [];
  for (const visit of visits) {
    await tabs(page).waitFor();
    await goTo(page, ...visit.to);
    // Until the screen covers the tabs, their texts could be mistaken for its own.
    if (!visit.isTab) await tabs(page).waitFor({ state: 'hidden' });
    await look(visit).catch((error: Error) =>
      lost.push(`${JSON.stringify(visit.to)} ${when}: ${error.message.split('\n')[0]}`),
    );
    if (!visit.isTab) await page.evaluate(() => journeyHandle.navigationRef.goBack());
  }
  return lost;
}

void suite('each in a browser of its own', { concurrency: true }, () => {
  for (const member of ['rosa', 'frank'] as const) {
    test(`${member}’s screens offer to try again while the services fail, and load when they work again`, async (t) => {
      const { page: first, openPhone, control } = await openApp(t, { addData: addLunchOfToday });
      const visits = visitsOf(member);
      const phones = await Promise.all(
        Array.from({ length: PHONES[member] }, async (_, index) => {
          const page = index === 0 ? first : await openPhone();
          await signIn(page, `${member}@kiv.test`);
          const role = member === 'rosa' ? 'tab' : 'button';
          await page.getByRole(role, { name: 'Home' }).first().waitFor();
          await waitUntilStill(page);
          return { page, visits: visits.filter((_visit, place) => place % PHONES[member] === index) };
        }),
      );
      for (const path of SERVICES) await control({ fault: '500', path });
      // After the reload, the phones still know the member and their tabs, but have no cached responses.
      await Promise.all(phones.map(({ page }) => page.reload()));
      const failing = phones.map(({ page, visits: own }) =>
        tour(page, own, 'while the services fail', async ({ meanwhile = ANOTHER_TRY }) => {
          await see(page, meanwhile);
          await wheel(page).waitFor({ state: 'hidden' });
          assert.equal(
            await inView(page, FALSE_TEXTS).count(),
            0,
            'The screen shows a text that is false for this member',
          );
        }),
      );
      const told = await Promise.all(failing);
      await control({ fault: 'none' });
      const back = phones.map(({ page, visits: own }) =>
        tour(page, own, 'afterwards', async ({ shows }) => {
          await see(page, shows);
          await inView(page, ANOTHER_TRY).waitFor({ state: 'hidden' });
        }),
      );
      assert.deepEqual([...told, ...(await Promise.all(back))].flat(), []);
    });
  }
});

test('the test files that the table names exist', () => {
  const lines = [...Object.values(screens), ...Object.values(searchScreens)];
  const files = lines.flatMap((line) =>
    typeof line === 'object' && 'triedIn' in line ? [line.triedIn] : [],
  );
  assert.deepEqual(
    files.filter((file) => !existsSync(file)),
    [],
  );
});
