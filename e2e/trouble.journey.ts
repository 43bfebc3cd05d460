import assert from 'node:assert/strict';
import { test } from 'node:test';

import { leaveAndReturn, openApp } from './support/app.ts';

for (const { name, next } of [
  { name: 'Restart', next: 'Any second now...' },
  { name: 'Log out', next: 'Start for free' },
]) {
  test(`a screen that breaks makes way for a page with "${name}"`, async (t) => {
    const { page } = await openApp(t);
    const start = page.getByTestId('button-start-for-free');
    await start.waitFor();
    // The next screen asks for it while it is drawn.
    await page.evaluate(() => {
      const { matchMedia } = window;
      window.matchMedia = () => {
        window.matchMedia = matchMedia;
        throw new Error('Broken by the journey');
      };
    });
    await start.click();
    await page.getByText('Sorry, something went wrong').waitFor();
    await page.getByRole('button', { name }).click();
    await page.getByText(next).waitFor();
  });
}

test('an incident shows until the member dismisses it, and again when it has news', async (t) => {
  const { page, control } = await openApp(t);
  await page.getByTestId('button-start-for-free').waitFor();
  const banner = page.getByTestId('ongoing-incident-banner');
  assert.equal(await banner.count(), 0);

  await control({ incident: 'Meals are slow', message: 'We are on it.' });
  await leaveAndReturn(page);
  await page.getByText(/^Update .+ ago: We are on it\.$/).waitFor();
  await page.getByTestId('close-button').click();
  await banner.waitFor({ state: 'detached' });

  await control({ incident: 'Meals are slow', message: 'Nearly done.' });
  await leaveAndReturn(page);
  await page.getByText('Nearly done.').waitFor();
});
