import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page, Request } from 'playwright-core';

import { openApp } from './support/app.ts';
import { FRANKS_BEANS } from './support/franks-beans.ts';
import { goTo } from './support/go-to.ts';
import { holdRequests } from './support/hold-requests.ts';
import { signIn } from './support/sign-in.ts';

declare const told: string[];

interface Work {
  member: string;
  route: [name: string, params?: object];
  /** Requests that the test holds back until the next member has signed in. */
  path: RegExp;
  begin: (page: Page) => Promise<unknown>;
  logOutRoute: string;
  isInOtherTab?: boolean;
  isRefused?: boolean;
}

const inThreeDays = new Date(Date.now() + 3 * 86_400_000).toISOString();

const works: Record<string, Work> = {
  'the start of a test': {
    member: 'paula',
    route: ['TaskConfirmDate', { participantEventKey: 'SELECT_START_DATE', selectedDate: inThreeDays }],
    path: /test_start_date/,
    begin: (page) => page.getByRole('button', { name: 'Confirm start date' }).click(),
    logOutRoute: 'UserSettings',
    isInOtherTab: true,
  },
  'a name': {
    member: 'fiona',
    route: ['EditFreemiumProfile'],
    path: /first_name/,
    async begin(page) {
      await page.getByLabel('First name input').fill('Fiona the First');
      await page.getByTestId('signup-button').click();
    },
    logOutRoute: 'FreemiumProfile',
    isRefused: true,
  },
  'a deleted account': {
    member: 'fiona',
    route: ['DeleteAccount'],
    path: /gdpr\/delete/,
    async begin(page) {
      await page.getByPlaceholder('Type delete').fill('delete');
      await page.getByTestId('delete-account-button').click();
      await page.getByRole('dialog').getByRole('button').last().click();
    },
    logOutRoute: 'FreemiumProfile',
  },
};

const readSender = async (request: Request) => {
  const payload = (await request.allHeaders()).authorization?.split('.')[1] ?? '';
  return (JSON.parse(Buffer.from(payload, 'base64url').toString() || '{}') as { kiv_username?: string })
    .kiv_username;
};

for (const [name, work] of Object.entries(works))
  test(`${name} that is still being sent at a log-out doesn’t affect the next member`, async (t) => {
    const { page, control, origin } = await openApp(t);
    await signIn(page, `${work.member}@kiv.test`);
    await page.getByRole('button', { name: 'Home tab' }).or(page.getByRole('tab')).first().waitFor();
    await goTo(page, ...work.route);
    const letGo = await holdRequests(page, work.path);
    const sent: Request[] = [];
    page.on('request', (request) => work.path.test(request.url()) && sent.push(request));
    const isSent = page.waitForRequest(work.path);
    await work.begin(page);
    await isSent;

    const tab = work.isInOtherTab ? await page.context().newPage() : page;
    if (work.isInOtherTab) {
      await tab.goto(origin);
      await tab.getByRole('button', { name: 'Home tab' }).or(tab.getByRole('tab')).first().waitFor();
    }
    await goTo(tab, work.logOutRoute);
    await tab
      .getByTestId('button-log-out')
      .or(tab.getByRole('button', { name: 'Log out' }))
      .last()
      .click();
    await tab.getByRole('button', { name: 'Log out', exact: true }).last().click();
    await page.getByTestId('button-login').waitFor();
    await page.bringToFront();
    await signIn(page, 'frank@kiv.test');
    await page.getByText(FRANKS_BEANS, { exact: true }).waitFor();
    await page.evaluate(() => told.splice(0));

    if (work.isRefused) await control({ fault: '401', path: work.path.source, times: 1 });
    letGo();
    await page.waitForTimeout(2000);
    assert.deepEqual(await Promise.all(sent.map(readSender)), [work.member]);
    assert.deepEqual(await page.evaluate(() => told), []);
    assert.equal(await page.getByRole('dialog').count(), 0);
    await page.getByText(FRANKS_BEANS, { exact: true }).waitFor();
  });
