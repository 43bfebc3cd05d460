import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Locator, Page } from 'playwright-core';

import { leaveAndReturn, openApp } from './support/app.ts';
import { waitUntilStill } from './support/wait-until-still.ts';
import { buttonInView, textInView } from './support/in-view.ts';
import { signIn } from './support/sign-in.ts';

const PHOTO = 'assets/images/community/community-announcement.png';
const QUESTION = 'Is it normal to be tired in the first week?';
const ANSWER = 'Very. It passed after five days for me.';
const SECOND_ANSWER = 'And drink enough.';

async function openClub(page: Page, club: string) {
  await page.getByTestId('Community-tab-bar-button').click();
  await textInView(page, club).click();
  await buttonInView(page, 'Add post').waitFor();
  // Until the club has opened, the list of clubs is still visible, with the newest post of each.
  await waitUntilStill(page);
}

async function comment(page: Page, text: string) {
  await buttonInView(page, 'Add comment').click();
  await page.getByTestId('community-post-text').fill(text);
  await page.getByTestId('community-submit-post').click();
  await textInView(page, text).waitFor();
}

/**
 * Opens the photo in a window that is too low for it. Checks that dragging it with the mouse shows its top.
 */
async function seeWholePicture(page: Page, photo: Locator) {
  const phone = page.viewportSize()!;
  await page.setViewportSize({ width: 390, height: 400 });
  await photo.click();
  const picture = page.getByAltText('Pinch to zoom');
  await picture.waitFor();
  await page.mouse.move(200, 100);
  await page.mouse.down();
  await page.mouse.move(200, 300, { steps: 5 });
  await page.mouse.up();
  assert.equal(Math.round((await picture.boundingBox())!.y), 0);
  await buttonInView(page, 'Tap to close').click();
  await page.setViewportSize(phone);
}

test('a new member asks a question and gets an answer, and a coach moves and reports the post', async (t) => {
  const { page: wanda, openPhone } = await openApp(t);
  await signIn(wanda, 'wanda@kiv.test');
  await wanda.getByTestId('Community-tab-bar-button').click();
  for (const page of ['intro', 'support_groups', 'clubs']) {
    await wanda.getByTestId(`community-onboarding-next-${page}`).click();
  }
  await buttonInView(wanda, 'Yes, fine by me').click();
  await buttonInView(wanda, 'I understand').click();
  await textInView(wanda, 'My communities').waitFor();

  await openClub(wanda, 'Getting started');
  await buttonInView(wanda, 'Join the club').click();
  await wanda.getByTestId('community-group-screen-header-heart-button').waitFor();
  await buttonInView(wanda, 'Add post').click();
  await wanda.getByTestId('community-post-text').fill(QUESTION);
  const choosing = wanda.waitForEvent('filechooser');
  await buttonInView(wanda, 'Add photo').click();
  await (await choosing).setFiles(PHOTO);
  await textInView(wanda, 'Photo').waitFor();
  await wanda.getByTestId('community-submit-post').click();
  await wanda.getByTestId('community-post-text').waitFor({ state: 'detached' });
  await textInView(wanda, QUESTION).click();
  await textInView(wanda, 'Post by Wanda').waitFor();
  const photo = wanda.getByLabel('Tap to expand').filter({ visible: true }).last();
  await photo.waitFor();
  await seeWholePicture(wanda, photo);
  await wanda.getByRole('button', { name: 'More options' }).filter({ visible: true }).first().click();
  await textInView(wanda, 'Edit post').click();
  await buttonInView(wanda, 'Cancel').click();
  await buttonInView(wanda, 'Add recipe').click();
  await wanda.getByRole('textbox').filter({ visible: true }).last().fill('chilli');
  await buttonInView(wanda, 'Three-bean chili').click();
  await wanda.getByTestId('community-submit-post').click();
  await wanda.getByTestId('community-post-text').waitFor({ state: 'detached' });
  await textInView(wanda, 'Three-bean chili').waitFor();
  await photo.waitFor({ state: 'detached' });

  const rosa = await openPhone();
  await signIn(rosa, 'rosa@kiv.test');
  await openClub(rosa, 'Getting started');
  await textInView(rosa, QUESTION).click();
  await comment(rosa, ANSWER);

  // Wanda puts the app in the background, and returns.
  await leaveAndReturn(wanda);
  await buttonInView(wanda, 'Back').click();
  await buttonInView(wanda, 'Add post').waitFor();
  await buttonInView(wanda, 'Back').click();
  const news = wanda.getByTestId('notification-badge').filter({ visible: true });
  await news.first().waitFor();
  await buttonInView(wanda, 'Notifications').click();
  await textInView(wanda, 'Rosa replied to you').waitFor();
  await news.first().waitFor({ state: 'detached' });
  await textInView(wanda, 'Rosa replied to you').click();
  await textInView(wanda, ANSWER).waitFor();

  await comment(rosa, SECOND_ANSWER);
  await buttonInView(wanda, 'Back').click();
  await buttonInView(wanda, 'On').waitFor();
  await buttonInView(wanda, 'Back').click();
  await buttonInView(wanda, 'Notifications').click();
  // At first, the list may come from the cache, without the new answer. This answer only counts as seen once
  // it is visible.
  await textInView(wanda, SECOND_ANSWER).waitFor();
  await news.first().waitFor({ state: 'detached' });

  const stella = await openPhone();
  await signIn(stella, 'stella@kiv.test');
  const openMenu = async (club: string) => {
    await openClub(stella, club);
    await textInView(stella, QUESTION).click();
    await textInView(stella, 'Post by Wanda').waitFor();
    await buttonInView(stella, 'More options').first().waitFor();
    await stella.getByRole('button', { name: 'More options' }).filter({ visible: true }).first().click();
  };
  await openMenu('Getting started');
  await textInView(stella, 'Move post').click();
  await stella.waitForTimeout(600);
  await stella.getByRole('radio', { name: 'A happier gut' }).click();
  await buttonInView(stella, 'Save').click();
  await buttonInView(stella, 'Save').waitFor({ state: 'detached' });

  await stella.reload();
  await openMenu('A happier gut');
  await textInView(stella, 'Report post').click();
  await buttonInView(stella, 'Report').click();
  await textInView(stella, 'The post has been flagged for review').waitFor();
  await rosa.reload();
  await openClub(rosa, 'A happier gut');
  await textInView(rosa, 'Removed according to').waitFor();
});

test('a coach can copy the link to a post, open it, and delete the post', async (t) => {
  const { page } = await openApp(t, { permissions: ['clipboard-read', 'clipboard-write'] });
  await signIn(page, 'stella@kiv.test');
  await openClub(page, 'Thirty plants a week');
  await textInView(page, 'Thirty-two plants this week').click();
  const openMenu = async (place: number) => {
    await textInView(page, 'Post by Rosa').waitFor();
    await textInView(page, 'Herbs! I keep three pots').waitFor();
    await page.getByRole('button', { name: 'More options' }).filter({ visible: true }).nth(place).click();
  };
  // Opens the menu of the post, then the menu of its first comment.
  for (const place of [0, 1]) {
    await openMenu(place);
    await textInView(page, 'Get link').click();
    await textInView(page, 'Link copied to clipboard').waitFor();
    await page.goto(await page.evaluate(() => navigator.clipboard.readText()));
  }

  await openMenu(0);
  await textInView(page, 'Delete post').click();
  await buttonInView(page, 'Delete').click();
  await textInView(page, 'The post has been deleted').waitFor();
  await buttonInView(page, 'Add post').waitFor();
  await textInView(page, 'Thirty-two plants this week').waitFor({ state: 'detached' });
  await page.goBack();
  await textInView(page, 'My communities').waitFor();
  await textInView(page, 'Thirty-two plants this week').waitFor({ state: 'detached' });
});
