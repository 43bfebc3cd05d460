import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { openApp } from './support/app.ts';
import { signIn } from './support/sign-in.ts';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();

test('a chapter is paid for only once, and each completed lesson opens the next one', async (t) => {
  const { page, control } = await openApp(t);
  await signIn(page, 'frank@kiv.test');
  await press(page, 'Mastery tab');
  const avocados = (count: number) => page.getByRole('button', { name: `Total avocados ${count}.` }).last();
  await avocados(4).waitFor();

  // The purchase counts although the response is lost: the chapter opens, and the member doesn't pay again.
  await control({ fault: 'lost-answer', path: 'contents/purchase', times: 1 });
  await press(page, /Steady energy/);
  await page.getByText('Would you like to spend 3x avocados and unlock this chapter?').waitFor();
  await page.getByText('Let’s do it').dblclick();
  await avocados(1).waitFor();

  await press(page, /Up and down/);
  await press(page, 'Next');
  await press(page, 'Next');
  await page.getByText('White toast with jam').click();
  await press(page, 'Finish');
  await page.getByText('That gives you quick energy, but it doesn’t last.').waitFor();
  await press(page, 'Try again');
  await page.getByText('Oatmeal with nuts and berries').click();
  await control({ fault: '500', path: 'contents/complete', times: 1 });
  await press(page, 'Finish');
  await page.getByText('There was an error submitting this form.').waitFor();
  await press(page, 'Finish');
  await page.getByText('Chapter completed').waitFor();
  await press(page, 'Done');
  await page.getByRole('button', { name: /Up and down\s*Completed/ }).waitFor();
  await page.getByRole('button', { name: /Fat is welcome\s*Next up/ }).waitFor();

  // Members can also unlock a later lesson early.
  await press(page, /Unlock now • 1/);
  await press(page, 'Let’s do it');
  await page.getByText('How a walk helps after a meal').waitFor();
  await press(page, 'Go back');
  await avocados(0).click();
  await page.getByText('Keep your streak going to earn more avocados').waitFor();
});

test('a chapter can’t be bought without enough avocados, or before it is available', async (t) => {
  const { page } = await openApp(t);
  await signIn(page, 'fiona@kiv.test');
  await press(page, 'Mastery tab');
  await press(page, /Feed your gut\s*Locked/);
  await press(page, 'Let’s do it');
  await page.getByText('Unfortunately you do not have enough avocados to buy this.').waitFor();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Total avocados 0.' }).waitFor();
  await press(page, /Kind evenings\s*Locked/);
  await press(page, /Feed your gut\s*Locked/);
  await page.getByText('Would you like to spend 2x avocados').waitFor();
});
