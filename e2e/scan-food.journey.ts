import { test } from 'node:test';

import { openApp } from './support/app.ts';
import { fakeCamera } from './support/fake-camera.ts';
import { signIn } from './support/sign-in.ts';

test('a Classic member scans packs: one food, several, one that is unknown, and a look-up that fails', async (t) => {
  const camera = fakeCamera(t);
  await camera.showBarcode('012345678905', 'UPCA');
  const { page, control } = await openApp(t, camera);
  await signIn(page, 'rosa@kiv.test');
  await page.getByRole('tab').first().waitFor();

  const scan = async (code: string, format: 'UPCA' | 'EAN13') => {
    await camera.showBarcode(code, format);
    await page.evaluate(() =>
      // @ts-expect-error Only this build has it.
      globalThis.journeyHandle.navigationRef.navigate('SearchStack', {
        screen: 'BarcodeScanScreen',
        flow: 'browse',
      }),
    );
  };

  /** The camera shows the next pack once it was off. */
  const leaveScanner = async () => {
    await page.getByRole('button', { name: 'Back' }).last().click();
    await page.getByText('Point the camera at a barcode').waitFor({ state: 'detached' });
  };

  await control({ fault: '500', path: 'by-barcode', times: 1 });
  await scan('012345678905', 'UPCA');
  await page.getByText("We couldn't look this up.").waitFor();
  await page.keyboard.press('Escape');
  await page.getByText('Peanut butter').click();
  await page.getByText('Impact on you').waitFor();
  await page.goBack();
  await page.getByText('Impact on you').waitFor({ state: 'detached' });
  await leaveScanner();

  await scan('0295120000003', 'EAN13');
  await page.getByText('Muesli').waitFor();
  await page.getByText('Granola bar').waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await leaveScanner();

  await scan('1234567890128', 'EAN13');
  await page.getByText('Add this food').click();
  await page.getByText('Add a new item in a few steps').waitFor();
});
