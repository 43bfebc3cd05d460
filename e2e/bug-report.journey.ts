import assert from 'node:assert/strict';
import { test } from 'node:test';

import { openApp } from './support/app.ts';
import { signIn } from './support/sign-in.ts';
import { watchLogin } from './support/create-reader.ts';

test('a bug report contains a picture and details of the member, who can’t open developer tools', async (t) => {
  const { page, origin } = await openApp(t);
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  const getLogin = watchLogin(page);
  await signIn(page, 'frank@kiv.test');
  await press('Profile tab');
  await page.getByText('Give feedback').waitFor();
  await page.getByText('Open Dev Menu').waitFor({ state: 'detached' });

  // Members shake the phone to open the report. Browsers on computers can't detect this.
  await page.evaluate('journeyHandle.openBugReport()');
  await page.getByLabel('Title').fill('The score is gone');
  await page.getByLabel('Description').fill('Since this morning');
  await press(/^Domain/);
  await press('Food Scoring');
  const chooser = page.waitForEvent('filechooser');
  await press('Add a picture');
  await (await chooser).setFiles('assets/app-icon/icon.png');
  await page.getByRole('button', { name: 'Remove picture 1' }).waitFor();
  await press('Send');
  await page.getByText('Your report has been sent.').waitFor();
  await press('OK');
  const { bugReports } = await (await fetch(`${origin}/dev`)).json();
  assert.partialDeepStrictEqual(bugReports, [
    {
      username: 'frank',
      answers: { title: 'The score is gone', team: { text: 'Food Scoring' } },
      metadata: { name: 'Frank', email: 'frank@kiv.test', isFreemium: 'true', environment: 'beta' },
      pictures: 1,
    },
  ]);

  await page.goto(`${origin}/mobile-app/open-screen?screen_name=DevMenu`);
  await page.locator('[aria-pressed=true][aria-label="Home tab"]').waitFor();
  const refusal = await fetch(`${origin}/monolith/api/internal/test_users/`, {
    method: 'POST',
    headers: await getLogin(),
    body: JSON.stringify({ country: 'GB', is_study: true }),
  });
  assert.equal(refusal.status, 403);
});
