import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { openApp } from './support/app.ts';
import { signIn } from './support/sign-in.ts';

const labelled = (page: Page, start: string) => page.getByRole('button', { name: new RegExp(`^${start}`) });

/** Returns the labels of the header and the counters, as screen readers announce them. */
const readNumbers = async (page: Page) => {
  const labels = [
    'Mindful eating streak',
    'Total beans',
    'Total avocados',
    'Meals today',
    'Plants this week',
  ];
  return Promise.all(labels.map((label) => labelled(page, label).getAttribute('aria-label')));
};

test('a returning member sees the same numbers, with and without a network', async (t) => {
  const { page, cutServices, restoreServices } = await openApp(t);
  await signIn(page, 'frank@kiv.test');
  await labelled(page, 'Mindful eating streak: 12').waitFor();
  const numbers = await readNumbers(page);

  await page.reload();
  await labelled(page, 'Mindful eating streak: 12').waitFor();
  assert.deepEqual(await readNumbers(page), numbers);

  await cutServices();
  await page.reload();
  const notice = page.getByText('Not up to date');
  await notice.waitFor();
  await page.reload();
  await notice.waitFor();
  assert.deepEqual(await readNumbers(page), numbers);
  await restoreServices();
  const isOver = notice.waitFor({ state: 'detached' });
  // The app may try again by itself just before the press, which removes the button.
  const again = page.getByRole('button', { name: 'Try again' }).click();
  await Promise.race([again.catch(() => undefined), isOver]);
  await isOver;

  const [, plants] = /: (\d+) out of 30/.exec(numbers.at(-1) ?? '') ?? [];
  await labelled(page, 'Plants this week').click();
  await page
    .getByRole('heading', { name: `Plant diversity: ${plants} out of 30 different plants.` })
    .waitFor();
});

test('the streak is updated when a new day begins while the app is open', async (t) => {
  const { page, control } = await openApp(t, { timezoneId: 'UTC' });
  const evening = new Date().setUTCHours(23, 59, 0, 0);
  const morning = evening + 8 * 3_600_000;
  await control({ time: new Date(evening).toISOString() });
  await page.clock.install({ time: evening });
  await page.reload();
  await signIn(page, 'frank@kiv.test');
  await labelled(page, 'Mindful eating streak: 12').waitFor();

  await control({ time: new Date(morning).toISOString() });
  await page.clock.fastForward(morning - evening);
  await labelled(page, 'Mindful eating streak: 0').waitFor();
});

test('a banner is swiped away, and the next one comes to the front', async (t) => {
  const { page } = await openApp(t);
  await signIn(page, 'fiona@kiv.test');
  const offer = page.getByRole('button', { name: 'Let’s go' });
  const hiddenGreeting = page.locator('[aria-hidden="true"]', { hasText: 'Snap your next meal' });
  await offer.waitFor();

  const drag = async (distance: number) => {
    const box = await page.getByText('Unlocked:').boundingBox();
    assert.ok(box);
    const session = await page.context().newCDPSession(page);
    for (let step = 0; step <= 10; step += 1) {
      await session.send('Input.dispatchTouchEvent', {
        type: step === 0 ? 'touchStart' : 'touchMove',
        touchPoints: [{ x: box.x + 50 + (distance * step) / 10, y: box.y + 10 }],
      });
      await page.waitForTimeout(30);
    }
    await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  };
  await drag(30);
  await offer.waitFor();
  assert.equal(await hiddenGreeting.count(), 1);
  await drag(150);
  await offer.waitFor({ state: 'detached' });
  assert.equal(await hiddenGreeting.count(), 0);

  // After a restart the banner is back, and an arrow key removes it.
  await page.reload();
  await offer.focus();
  await page.keyboard.press('ArrowLeft');
  await offer.waitFor({ state: 'detached' });
});

test('dragging the card of the next level aside with the mouse doesn’t buy it', async (t) => {
  const { page } = await openApp(t);
  await signIn(page, 'frank@kiv.test');
  const offer = page.getByRole('button', { name: 'Level up for 50 beans' });
  const purchases: string[] = [];
  page.on('request', (request) => request.url().includes('purchase/level') && purchases.push(request.url()));
  await offer.waitFor();
  const box = await offer.boundingBox();
  assert.ok(box);

  await page.mouse.move(box.x + 10, box.y + 10);
  await page.mouse.down();
  await page.mouse.move(box.x + 60, box.y + 10, { steps: 8 });
  await page.mouse.up();
  await page.waitForTimeout(500);
  assert.deepEqual(purchases, []);
  await offer.click();
  await page.getByText('You’ve leveled up!').waitFor();
});
