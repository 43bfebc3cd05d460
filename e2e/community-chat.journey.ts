import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { openApp } from './support/app.ts';
import { signIn } from './support/sign-in.ts';

const button = (page: Page, name: string) =>
  page.getByRole('button', { name }).filter({ visible: true }).last();
const says = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).last();
const communityTab = (page: Page) => page.getByTestId('Community-tab-bar-button');

async function write(page: Page, text: string) {
  await page.getByTestId('chat-input').fill(text);
  await button(page, 'Send').click();
}

test('a member and a coach talk, and no word is lost when the connection is', async (t) => {
  const { page: rosa, openPhone, stopBackend, startBackend } = await openApp(t);
  await signIn(rosa, 'rosa@kiv.test');
  await communityTab(rosa).click();
  const unread = rosa.getByTestId('community-unread-count');
  await unread.getByText('2').waitFor();

  const stella = await openPhone();
  await signIn(stella, 'stella@kiv.test');
  await communityTab(stella).click();
  await says(stella, 'Community Group').click();
  await says(stella, 'Spring starters').click();
  await write(stella, 'How did you sleep, Rosa?');
  await unread.getByText('3').waitFor();

  await says(rosa, 'Community Group').click();
  await says(rosa, 'How did you sleep, Rosa?').click();
  await button(rosa, 'Reply').click();
  await write(rosa, 'Like a stone.');
  await says(stella, 'Like a stone.').click();
  await button(stella, '🎉').click();
  await rosa.getByLabel(/Reacted: Stella/).waitFor();

  const field = rosa.getByTestId('chat-input');
  await field.fill('And this morning I');
  await stopBackend();
  await says(rosa, 'Loading your Community Group...').waitFor();
  await startBackend();
  await field.waitFor();
  assert.equal(await field.inputValue(), 'And this morning I');
  await field.press('End');
  await field.pressSequentially(' had porridge.');
  await button(rosa, 'Send').click();
  // Coaches are back at their list of groups.
  await says(stella, 'Spring starters').click();
  await says(stella, 'And this morning I had porridge.').waitFor();
});

test('who waits for a group is told so, and gets back to where they were', async (t) => {
  const { page, origin } = await openApp(t);
  await signIn(page, 'wanda@kiv.test');
  await communityTab(page).waitFor();
  await page.goto(`${origin}/mobile-app/community-chat`);
  await says(page, 'Finding your group...').waitFor();
  await button(page, 'Continue').click();
  await communityTab(page).waitFor();
});
