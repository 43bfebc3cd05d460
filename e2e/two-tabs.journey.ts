import assert from 'node:assert/strict';
import { test } from 'node:test';

import { openApp, savedEntries } from './support/app.ts';
import { FRANKS_BEANS } from './support/franks-beans.ts';
import { signIn } from './support/sign-in.ts';

declare const journeyHandle: { openAppModal: (request: object) => void };

test('logging in or out in one tab does the same in the other, and removes the former member’s data', async (t) => {
  const { page: one, origin } = await openApp(t);
  await signIn(one, 'frank@kiv.test');
  await one.getByRole('button', { name: 'Home tab' }).waitFor();
  const other = await one.context().newPage();
  await other.goto(origin);
  const franksBeans = other.getByText(FRANKS_BEANS, { exact: true });
  await franksBeans.waitFor();
  await other.evaluate(() => journeyHandle.openAppModal({ type: 'HEALTH_INTEGRATION' }));
  const sheet = other.getByRole('dialog');
  await sheet.waitFor();

  await one.bringToFront();
  await one.getByRole('button', { name: 'Profile tab' }).click();
  await one.getByTestId('button-log-out').click();
  await one.getByRole('button', { name: 'Log out' }).last().click();
  await other.getByTestId('button-start-for-free').waitFor();
  await sheet.waitFor({ state: 'detached' });
  // After the log-out, the former member's home screen stays in the DOM for a moment, hidden.
  await franksBeans.waitFor({ state: 'detached' });
  assert.deepEqual(await savedEntries(other), []);

  await signIn(one, 'fiona@kiv.test');
  await other.getByRole('button', { name: 'Home tab' }).waitFor();
  assert.equal(await franksBeans.count(), 0);
  await other.reload();
  await other.getByRole('button', { name: 'Home tab' }).waitFor();
  const saved = await other.evaluate(() => JSON.stringify({ ...localStorage }));
  assert.match(saved, /fiona/);
  assert.doesNotMatch(saved, /frank/);
});
