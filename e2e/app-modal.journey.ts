import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { openApp } from './support/app.ts';
import { waitForMessage } from './support/messages.ts';

declare const journeyHandle: { openAppModal: (request: object) => void };
declare const noteClosed: (name: unknown) => void;

const askForModals = (page: Page, names: unknown[]) =>
  page.evaluate((names) => {
    for (const name of names) {
      journeyHandle.openAppModal({
        type: 'GENERIC_MODAL',
        modalContent: { title: name, subtitle: 'Drag me' },
        modalCallbacks: { onClose: () => noteClosed(name) },
      });
    }
  }, names);

async function drag(page: Page, from: { x: number; y: number }, distance: number) {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: y === undefined ? [] : [{ x: from.x, y }],
    });
  await touch('touchStart', from.y);
  for (let step = 1; step <= 10; step += 1) {
    await touch('touchMove', from.y + (distance * step) / 10);
    await page.waitForTimeout(16);
  }
  await touch('touchEnd');
}

test('of ten modals opened at once only the last one shows, and each way to close a modal calls onClose once', async (t) => {
  const { page } = await openApp(t);
  const start = page.getByTestId('button-start-for-free');
  const modal = page.getByRole('dialog');
  const closed: unknown[] = [];
  await page.exposeFunction('noteClosed', (name: unknown) => closed.push(name));
  await start.waitFor();

  await askForModals(page, [...'abcdefghij']);
  await modal.getByText('j', { exact: true }).waitFor();
  await page.waitForTimeout(800);
  const box = await modal.getByText('Drag me').boundingBox();
  assert.ok(box);
  await drag(page, box, 140);
  await modal.waitFor({ state: 'detached' });
  assert.deepEqual(closed.splice(0), ['j']);

  const ways: [string, () => Promise<unknown>][] = [
    ['button', () => modal.getByRole('button', { name: 'Close' }).click()],
    ['escape', () => page.keyboard.press('Escape')],
    ['outside', () => page.mouse.click(195, 100)],
    ['back', () => page.goBack()],
  ];
  for (const [name, leave] of ways) {
    await askForModals(page, [name]);
    await modal.getByText(name, { exact: true }).waitFor();
    await leave();
    await modal.waitFor({ state: 'detached' });
    assert.deepEqual(closed.splice(0), [name]);
  }

  await askForModals(page, [{ no: 'title' }]);
  await waitForMessage(page, 'Sorry, something went wrong');
  await modal.waitFor({ state: 'detached' });
  await start.click();
  await page.getByText('Any second now..').waitFor();
});

test('after the phone is turned, a long sheet reaches up to the top of the screen', async (t) => {
  const { page } = await openApp(t);
  await page.getByTestId('button-start-for-free').waitFor();
  await page.evaluate((subtitle) => {
    journeyHandle.openAppModal({ type: 'GENERIC_MODAL', modalContent: { title: 'Read on', subtitle } });
  }, 'and on '.repeat(180));
  await page.getByRole('dialog').getByText('Read on', { exact: true }).waitFor();
  await page.waitForTimeout(800);
  await page.setViewportSize({ width: 844, height: 390 });
  await page.waitForTimeout(800);
  const title = await page.getByRole('dialog').getByText('Read on', { exact: true }).boundingBox();
  assert.ok(title && title.y < 100, `The title of the sheet is too low, at ${title?.y}`);
});
