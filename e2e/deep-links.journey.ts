import { test } from 'node:test';
import { setTimeout as delay } from 'node:timers/promises';

import { openApp } from './support/app.ts';
import { signIn } from './support/sign-in.ts';

test('a link opens its screen only once, after the member has signed in', async (t) => {
  const { page, origin } = await openApp(t);
  const selectedTab = (name: string) => page.locator(`[aria-pressed=true][aria-label="${name}"]`);

  await page.goto(`${origin}/mobile-app/open-screen?screen_name=ReadinessScore`);
  await signIn(page, 'fiona@kiv.test');
  await selectedTab('Insights tab').waitFor();
  await page.reload();
  await selectedTab('Home tab').waitFor();

  await page.goto(`${origin}/mobile-app/open-screen?screen_name=LearningContent`);
  await selectedTab('Mastery tab').waitFor();

  for (const broken of [
    'open-screen',
    'nowhere',
    'open-screen?screen_name=%E0%A4%A',
    'open-screen?screen_name=UnlockedReward',
  ]) {
    await page.goto(`${origin}/mobile-app/${broken}`);
    await selectedTab('Home tab').waitFor();
  }
});

test('a link waits until a Classic member’s screens have loaded, and going back leads home', async (t) => {
  const { page, origin } = await openApp(t);
  await page.route(/classic-screens-group/, async (route) => {
    await delay(2000);
    await route.continue();
  });
  await page.goto(`${origin}/mobile-app/open-screen?screen_name=Membership`);
  await signIn(page, 'rosa@kiv.test');
  await page.getByText('Your current plan').waitFor();
  await page.goBack();
  await page.getByTestId('JournalScreen-tab-bar-button').waitFor();
});
