import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { leaveAndReturn, openApp } from './support/app.ts';
import { waitUntilStill } from './support/wait-until-still.ts';
import { buttonInView, textInView } from './support/in-view.ts';
import { signIn } from './support/sign-in.ts';

const communityTab = (page: Page) => page.getByTestId('Community-tab-bar-button');

async function write(page: Page, text: string) {
  await page.getByTestId('chat-input').fill(text);
  await buttonInView(page, 'Send').click();
}

/**
 * Only the row on the Community tab contains this text. The chat has the same title as the row, and may still
 * be visible while it closes.
 */
const CHAT_ROW = '6-week peer & coach support to get started';

const GUIDE = `https://plants.kiv.test/${'thirtyaweek'.repeat(8)}`;
const LESSON = `# Week 1\n**Eat** a new plant a day:\n- beans\n- kale\n\nMore at ${GUIDE}`;

/** Returns each text with the number of times that it appears in the chat. */
const readTalk = (page: Page, texts: readonly string[]) =>
  page
    .getByTestId('chat-messages')
    .innerText()
    .then((talk) => texts.map((text) => [text, talk.split(text).length - 1]));

const scrollToStart = (page: Page) =>
  page.getByTestId('chat-messages').evaluate((talk) => {
    talk.scrollTop = 0;
  });

const waitForEndOfTalk = (page: Page) =>
  page.waitForFunction(() => {
    const talk = document.querySelector('[data-testid=chat-messages]')!;
    return talk.scrollHeight - talk.clientHeight - talk.scrollTop < 1;
  });

test('no chat message is lost, doubled, or marked as read before the member has seen it', async (t) => {
  const { page: rosa, openPhone, control, stopBackend, startBackend } = await openApp(t);
  await rosa.context().route(GUIDE, (route) => route.fulfill({ body: 'Plants' }));
  await signIn(rosa, 'rosa@kiv.test');
  await communityTab(rosa).click();
  const unread = rosa.getByTestId('community-unread-count');
  await unread.getByText('2').waitFor();

  const stella = await openPhone();
  await signIn(stella, 'stella@kiv.test');
  await communityTab(stella).click();
  await textInView(stella, 'Community Group').click();
  await textInView(stella, 'Spring starters').click();
  const coachField = stella.getByTestId('chat-input');
  await write(stella, LESSON);
  await unread.getByText('3').waitFor();

  // After one failed request, pressing "Try again" once is enough.
  await control({ fault: '500', path: '/messages', times: 1 });
  await textInView(rosa, 'Community Group').click();
  await buttonInView(rosa, 'Try again').click();
  await rosa.getByText('Week 1', { exact: true }).waitFor();
  const link = rosa.getByRole('link', { name: GUIDE });
  const { x, width } = (await link.boundingBox())!;
  assert.ok(
    x >= 0 && x + width <= rosa.viewportSize()!.width,
    'The long link goes beyond the edge of the screen',
  );
  const opening = rosa.context().waitForEvent('page');
  await link.click();
  const guide = await opening;
  assert.equal(guide.url(), GUIDE);
  await guide.close();

  await textInView(rosa, 'a new plant a day').click();
  await buttonInView(rosa, 'Reply').click();
  await write(rosa, 'Kale it is.');
  await textInView(stella, 'Kale it is.').click();
  await buttonInView(stella, '🎉').click();
  await rosa.getByLabel(/Reacted: Stella/).waitFor();

  // Stella opened the chat before Rosa did, but she still sees who was active just now.
  await buttonInView(stella, /^See who else/).click();
  await stella
    .getByText(/^Last Activity: .* minute/)
    .first()
    .waitFor();
  await buttonInView(stella, 'Close').click();

  // Messages that arrive while the app is in the background are marked as new when the member returns.
  let hasRead = false;
  rosa.on('request', (request) => (hasRead ||= request.url().endsWith('/read')));
  await leaveAndReturn(rosa, async () => {
    await write(stella, 'And beans tomorrow?');
    await rosa.getByText('And beans tomorrow?').waitFor({ state: 'attached' });
    assert.equal(hasRead, false);
  });
  await rosa.getByText('New', { exact: true }).waitFor();

  // The connection breaks, for Rosa longer than for Stella. Both stay in the chat and keep the text that they
  // are writing.
  await textInView(stella, 'And beans tomorrow?').click();
  await buttonInView(stella, 'Edit message').click();
  await coachField.fill('And beans on Monday?');
  const field = rosa.getByTestId('chat-input');
  await field.fill('Beans');
  await rosa.context().route('**/chat/**', (route) => route.abort());
  await stopBackend();
  await textInView(rosa, 'Not up to date').waitFor();
  await textInView(stella, 'Not up to date').waitFor();
  await startBackend();
  await textInView(stella, 'Not up to date').waitFor({ state: 'detached' });
  assert.equal(await coachField.inputValue(), 'And beans on Monday?');
  await buttonInView(stella, 'Send').click();
  await textInView(stella, 'And beans on Monday?').waitFor();
  await textInView(stella, 'Edit message').waitFor({ state: 'detached' });
  await write(stella, 'Or lentils.');
  await rosa.context().unroute('**/chat/**');
  await buttonInView(rosa, 'Try again').click();
  await textInView(rosa, 'Or lentils.').waitFor();
  await field.press('End');
  await field.pressSequentially(' on toast!');
  await rosa.route('**/messages', (route) => route.abort(), { times: 1 });
  await buttonInView(rosa, 'Send').click();
  await textInView(rosa, 'Not sent. Tap to try again.').waitFor();

  // The connection breaks again for both.
  await stopBackend();
  await textInView(rosa, 'Not up to date').waitFor();
  await startBackend();
  await textInView(rosa, 'Not up to date').waitFor({ state: 'detached' });
  await textInView(rosa, 'Beans on toast!').click();
  await textInView(rosa, 'Not sent. Tap to try again.').waitFor({ state: 'detached' });
  await textInView(stella, 'Beans on toast!').waitFor();

  const said = ['Kale it is.', 'And beans on Monday?', 'Or lentils.', 'Beans on toast!'];
  const once = said.map((text) => [text, 1]);
  assert.deepEqual(await readTalk(rosa, said), once);
  assert.deepEqual(await readTalk(stella, said), once);
  await buttonInView(rosa, 'Back').click();
  await textInView(rosa, 'My communities').waitFor();
  await unread.waitFor({ state: 'detached' });

  // A message that arrives while Rosa reads further up is still unread after she has left.
  await textInView(rosa, CHAT_ROW).click();
  await textInView(rosa, 'Beans on toast!').waitFor();
  await scrollToStart(rosa);
  await write(stella, 'See you on Friday.');
  await rosa.getByText('See you on Friday.').waitFor({ state: 'attached' });
  await buttonInView(rosa, 'Back').click();
  await unread.getByText('1').waitFor();

  // When Rosa sends a message, the chat scrolls to it.
  await textInView(rosa, CHAT_ROW).click();
  await textInView(rosa, 'See you on Friday.').waitFor();
  await scrollToStart(rosa);
  await write(rosa, 'I’ll be there.');
  await textInView(rosa, 'I’ll be there.').waitFor();
  await waitForEndOfTalk(rosa);
});

test('a chat that grows longer than the screen scrolls to new messages', async (t) => {
  const { page: rosa, openPhone } = await openApp(t, { viewport: { width: 390, height: 900 } });
  const stella = await openPhone();
  await signIn(stella, 'stella@kiv.test');
  await communityTab(stella).click();
  await textInView(stella, 'Community Group').click();
  await textInView(stella, 'Spring starters').click();
  await signIn(rosa, 'rosa@kiv.test');
  await communityTab(rosa).click();
  await textInView(rosa, CHAT_ROW).click();
  await rosa.getByText('New', { exact: true }).waitFor();
  const fits = await rosa
    .getByTestId('chat-messages')
    .evaluate((talk) => talk.scrollHeight === talk.clientHeight);
  assert.ok(fits, 'The chat is longer than the screen before the first new message');

  for (const number of [1, 2, 3, 4, 5]) await write(stella, `Plant ${number}`);
  await textInView(rosa, 'Plant 5').waitFor();
  await waitForEndOfTalk(rosa);
  await write(rosa, 'Plant 6');
  await textInView(stella, 'Plant 6').waitFor();
  await waitForEndOfTalk(rosa);

  // Changes the height of the window, as a keyboard does when it opens and closes.
  for (const height of [600, 900]) {
    await rosa.setViewportSize({ width: 390, height });
    await waitUntilStill(rosa);
    await waitForEndOfTalk(rosa);
  }
});

test('a member who is waiting for a group sees a message, and can go back', async (t) => {
  const { page, origin } = await openApp(t);
  await signIn(page, 'wanda@kiv.test');
  await communityTab(page).waitFor();
  await page.goto(`${origin}/mobile-app/community-chat`);
  await textInView(page, 'Finding your group...').waitFor();
  await buttonInView(page, 'Continue').click();
  await communityTab(page).waitFor();
});
