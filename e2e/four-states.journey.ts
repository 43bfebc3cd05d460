import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import type { Database } from '../backend/data/database.ts';
import { keepMeal } from '../backend/data/diary.ts';
import { meals } from '../backend/data/meals.ts';
import { openApp } from './support/app.ts';
import { comeToRest } from './support/come-to-rest.ts';
import { goTo } from './support/go-to.ts';
import { screens, searchScreens } from './support/screen-table.ts';
import { signIn } from './support/sign-in.ts';

interface Visit {
  to: [route: string, params?: object];
  shows: string | RegExp;
}

/** What a member comes to, tabs before what lies over them. */
function visitsOf(member: 'rosa' | 'frank'): Visit[] {
  const own = Object.entries(screens).flatMap(([screen, line]): (Visit & { isTab?: boolean })[] => {
    if (line?.by !== member) return [];
    const { isTab, params, shows } = line;
    return [{ to: isTab ? ['HomeTabs', { screen }] : [screen, params], isTab, shows }];
  });
  const inSearch = Object.entries(searchScreens).flatMap(([screen, line]): Visit[] =>
    line ? [{ to: ['SearchStack', { screen, params: line.params }], shows: line.shows }] : [],
  );
  const tabsFirst = own.toSorted((one, other) => Number(!one.isTab) - Number(!other.isTab));
  return member === 'rosa' ? [...tabsFirst, ...inSearch] : tabsFirst;
}

/** They say that there is nothing, or ask for what the member has given. */
const FALSE_TEXTS =
  /^(Be the first to post|Log your meals|Nothing to buy yet|Tell us how long you sleep|No meals yet|Not yet scored|0 meals logged|Nothing here yet.*)$/;

function addLunchOfToday(database: Database) {
  const [eaten] = meals(database).all({ username: 'rosa' }, { limit: 1 });
  const now = new Date().toISOString();
  keepMeal(database, { ...eaten!, id: 'today', name: 'Lunch of today', start_at: now, logged_at: now });
}

/** On the screen that is open; those below it are inert. */
const inView = (page: Page, text: string | RegExp) =>
  page.locator(':not([inert] *)').getByText(text).filter({ visible: true }).last();

for (const member of ['rosa', 'frank'] as const) {
  test(`what ${member} asks for while the services fail says so, and comes when they are back`, async (t) => {
    const { page, control } = await openApp(t, { addData: addLunchOfToday });
    // The home tab asks for some of it at once.
    for (const path of ['/v3/meals/', '/socialgateway-service/', '/recipe-service/'])
      await control({ fault: '500', path });
    await signIn(page, `${member}@kiv.test`);
    await page
      .getByRole(member === 'rosa' ? 'tab' : 'button', { name: 'Home' })
      .first()
      .waitFor();
    await comeToRest(page);
    for (const path of ['/gateway/', '/monolith/']) await control({ fault: '500', path });

    const visits = visitsOf(member);
    /** The screens of which it isn't true within a while. */
    const failing = async (isTrue: (visit: Visit) => Promise<unknown>) => {
      const failed: string[] = [];
      for (const visit of visits) {
        await goTo(page, ...visit.to);
        await isTrue(visit).catch(() => failed.push(JSON.stringify(visit.to)));
      }
      return failed;
    };
    const silent = await failing(async () => {
      await inView(page, /^(Try again|Retry)$/).waitFor();
      await comeToRest(page);
      assert.equal(await inView(page, FALSE_TEXTS).count(), 0);
    });
    assert.deepEqual(silent, [], 'offers no other try, turns a wheel or says something false');

    await control({ fault: 'none' });
    const lost = await failing(({ shows }) => inView(page, shows).waitFor());
    assert.deepEqual(lost, [], 'shows nothing once the services are back');
  });
}
