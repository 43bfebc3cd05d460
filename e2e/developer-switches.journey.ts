import assert from 'node:assert/strict';
import { test } from 'node:test';

import { openApp } from './support/app.ts';
import { signIn } from './support/sign-in.ts';

test('with mock content, lessons and tasks appear although the content system is down', async (t) => {
  const { page, control } = await openApp(t);
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  await control({ fault: '500', path: '/cms' });
  await control({ flag: 'enable_dev_menu_access', variation: 'on' });
  await control({ member: 'paula', study_day: -1 });
  await page.reload();
  await signIn(page, 'paula@kiv.test');
  await page.getByText('Your test day is coming up').waitFor();
  assert.equal(await page.getByText('Well hydrated').count(), 0);

  await press('Profile');
  await press('Settings');
  await press('Dev menu');
  await press('DatoCMS target');
  await press('Switch to Mock');
  await page.getByText('Switched to Mock DatoCMS environment').waitFor();
  await page.reload();
  await page.getByText('Well hydrated').waitFor();
  await control({ member: 'paula', study_day: 8 });
  await page.reload();
  await page.getByText('Welcome to KIV 101').waitFor();
});

test('requests use the chosen route, and the log shows their status', async (t) => {
  const { page, origin, control } = await openApp(t);
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write'], { origin });
  await control({ flag: 'enable_dev_menu_access', variation: 'on' });
  await page.reload();
  await signIn(page, 'fiona@kiv.test');
  await press('Profile tab');
  await press('Open Dev Menu');
  await press('Traffic Routing');
  await press('Switch to api_kiv_com API');
  await control({ fault: '500', path: '/unified/forms-service' });
  await press('Freemium flows');
  await press('Quiz');
  await page.getByText('There was an error loading this page').waitFor();
  await page.goBack();

  await press('Logs');
  await press('UserRequestLogs');
  const failure = page.getByText('Status: 500').first();
  await failure.scrollIntoViewIfNeeded();
  assert.equal(await failure.evaluate((text) => getComputedStyle(text).color), 'rgb(189, 61, 36)');
  await press('Copy logs');
  await page.getByText('Logs copied to clipboard').waitFor();
  const copied = await page.evaluate(() => navigator.clipboard.readText());
  assert.match(copied, /unified\/forms-service/);
  await press('Clear logs');
  await page.getByText('No logs').waitFor();
  await page.goBack();

  // The analytics viewer stays visible above other screens.
  await press('Dev Tools');
  await press('Toggle analytics viewer (disabled)');
  await press('Clear events');
  await page.goBack();
  await press('Home tab');
  await page.getByText('Tab_Navigation_Tapped').waitFor();
});
