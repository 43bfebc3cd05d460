import assert from 'node:assert/strict';
import { existsSync } from 'node:fs';
import { suite, test } from 'node:test';

import type { Page } from 'playwright-core';

import type { Database } from '../backend/data/database.ts';
import { keepMeal } from '../backend/data/diary.ts';
import { meals } from '../backend/data/meals.ts';
import { openApp } from './support/app.ts';
import { comeToRest } from './support/come-to-rest.ts';
import { goTo } from './support/go-to.ts';
import { screens, searchScreens } from './support/screen-table.ts';
import { signIn } from './support/sign-in.ts';

declare const journeyHandle: { navigationRef: { goBack: () => void } };

interface Visit {
  to: [route: string, params?: object];
  shows: string | RegExp;
  meanwhile?: string | RegExp;
}

/** The tabs, and what lies over them. */
function visitsOf(member: 'rosa' | 'frank') {
  const tabs: Visit[] = [];
  const others: Visit[] = [];
  for (const [screen, line] of Object.entries(screens)) {
    if (typeof line === 'string' || !('by' in line) || line.by !== member) continue;
    const { params, isTab } = line;
    if (!isTab) others.push({ ...line, to: [screen, params] });
    else
      tabs.push({
        ...line,
        to: [member === 'rosa' ? 'HomeTabs' : 'FreemiumTabNavigator', { screen, params }],
      });
  }
  for (const [screen, line] of Object.entries(searchScreens)) {
    if (member !== 'rosa' || typeof line === 'string' || !('shows' in line)) continue;
    others.push({ ...line, to: ['SearchStack', { screen, params: line.params }] });
  }
  return { tabs, others };
}

/** They say that there is nothing, or ask for what the member has given. */
const FALSE_TEXTS =
  /^(Be the first to post|Log your meals|Nothing to buy yet|Tell us how long you sleep.*|No meals yet|Not yet scored|0 meals logged|0 added|Your plan is empty|Nothing here yet|No foods to show.*)$/;

/** They are asked for before anything else shows. */
const EARLY = [
  '/v3/meals/',
  '/socialgateway-service/',
  '/recipe-service/',
  '/companiontab-service/',
  '/rewards-service/',
  '/learningjourney-service/',
];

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

/** On the screen that is open; those below it are inert. */
const inView = (page: Page, text: string | RegExp) =>
  page.locator(':not([inert] *)').getByText(text).filter({ visible: true }).last();

/** Something new may be announced over it. */
async function see(page: Page, text: string | RegExp) {
  const announcement = page.getByRole('dialog').filter({ visible: true });
  await inView(page, text).or(announcement).last().waitFor();
  if ((await announcement.count()) > 0) await page.keyboard.press('Escape');
  await inView(page, text).waitFor();
}

const wheel = (page: Page) =>
  page.locator(':not([inert] *)[role=progressbar]:not([aria-valuenow])').filter({ visible: true }).first();

void suite('each in a browser of its own', { concurrency: true }, () => {
  for (const member of ['rosa', 'frank'] as const) {
    test(`what ${member} asks for while the services fail says so, and comes when they are back`, async (t) => {
      const { page, control } = await openApp(t, { addData: addLunchOfToday });
      for (const path of EARLY) await control({ fault: '500', path });
      await signIn(page, `${member}@kiv.test`);
      await page
        .getByRole(member === 'rosa' ? 'tab' : 'button', { name: 'Home' })
        .first()
        .waitFor();
      await comeToRest(page);
      for (const path of ['/gateway/', '/monolith/', '/unified/']) await control({ fault: '500', path });

      const { tabs, others } = visitsOf(member);
      const lost: string[] = [];
      const note =
        ({ to }: Visit, when: string) =>
        (error: Error) =>
          void lost.push(`${JSON.stringify(to)} ${when}: ${error.message.split('\n')[0]}`);
      /** Looks at all of them, each over the tab that was open. */
      const tour = async (when: string, look: (visit: Visit) => Promise<void>) => {
        for (const visit of [...tabs, ...others]) {
          await goTo(page, ...visit.to);
          await look(visit).catch(note(visit, when));
          if (others.includes(visit)) await page.evaluate(() => journeyHandle.navigationRef.goBack());
        }
      };
      await tour('while the services fail', async ({ meanwhile = /^(Try again|Retry)$/ }) => {
        await see(page, meanwhile);
        await wheel(page).waitFor({ state: 'hidden' });
        assert.equal(await inView(page, FALSE_TEXTS).count(), 0, 'Says something false');
      });
      await control({ fault: 'none' });
      await tour('afterwards', ({ shows }) => see(page, shows));
      assert.deepEqual(lost, []);
    });
  }
});

test('what this journey can’t open is tried where the table says', () => {
  const lines = [...Object.values(screens), ...Object.values(searchScreens)];
  const files = lines.flatMap((line) =>
    typeof line === 'object' && 'triedIn' in line ? [line.triedIn] : [],
  );
  assert.deepEqual(
    files.filter((file) => !existsSync(file)),
    [],
  );
});
