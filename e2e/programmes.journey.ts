import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import type { Database } from '../backend/kept/database.ts';
import { userPrograms } from '../backend/kept/own-programs.ts';
import { programs } from '../backend/tables/programs.ts';
import { openApp } from './support/app.ts';
import { fakeCamera } from './support/fake-camera.ts';
import { holdRequests } from './support/hold-requests.ts';
import { buttonInView, textInView } from './support/in-view.ts';
import { waitForMessage } from './support/messages.ts';
import { signIn } from './support/sign-in.ts';
import { tapOnWhatComes, tapTwice } from './support/tap-twice.ts';
import { createReader } from './support/create-reader.ts';

const press = (page: Page, name: string | RegExp) => buttonInView(page, name).click();

/** Marks all tasks of Rosa's programme that come before this one as completed. */
const reach = (taskId: string) => (database: Database) => {
  const [program] = userPrograms(database).all({ username: 'rosa' });
  const tasks = programs[0]!.levels.flatMap((level) => level.tasks.map(({ id }) => id));
  const endedAt = new Date().toISOString();
  const done = tasks.slice(0, tasks.indexOf(taskId)).map((id) => [id, { endedAt, counted: [] }]);
  userPrograms(database).update(program!.id, { tasks: Object.fromEntries(done) });
};

interface StoredProgram {
  status: string;
  levels: { status: string; tasks: { status: string; task: { name: string } }[] }[];
}

/**
 * Returns a function that reads the status of the programme and its levels, and the last task that was
 * completed or skipped.
 */
function watchProgram(app: Parameters<typeof createReader>[0]) {
  const read = createReader(app);
  return async () => {
    const [program] = await read<StoredProgram[]>('/gateway/program-service/public/user-programs');
    const tasks = program!.levels.flatMap((level) => level.tasks);
    return {
      status: program!.status,
      levels: program!.levels.map(({ status }) => status),
      last: tasks.findLast(({ status }) => status === 'COMPLETED' || status === 'SKIPPED'),
    };
  };
}

test('a first programme begins on the home tab, and its first lesson leads to a challenge', async (t) => {
  const { page } = await openApp(t);
  const turn = async (text: string) => {
    await page.getByTestId('StoryCarousel.FlatList').press('ArrowRight');
    await textInView(page, text).waitFor();
  };
  await signIn(page, 'ines@kiv.test');
  await press(page, 'Start now');
  await page.getByTestId('video-player').waitFor();
  await press(page, 'Continue');
  await page.getByText('What your scores mean').last().waitFor();
  await press(page, 'Start');
  await page.getByText('Tap anywhere to begin').click();

  // Pages turn by themselves after 15 seconds, unless the member holds them.
  await textInView(page, 'From 0 to 100').hover();
  await page.mouse.down();
  await page.waitForTimeout(16_000);
  await textInView(page, 'From 0 to 100').waitFor();
  await page.mouse.up();
  await turn('Low scores are fine too');
  await press(page, 'Go back');
  await textInView(page, 'From 0 to 100').waitFor();
  await turn('Low scores are fine too');
  await turn('When you eat carbohydrates');
  // The page with the video turns by itself.
  await textInView(page, 'One question to remember').waitFor();
  await turn('Worth keeping in mind');
  await press(page, 'Go back');
  await textInView(page, 'One question to remember').waitFor();
  await turn('Worth keeping in mind');

  await press(page, 'Read it again');
  await press(page, 'Start');
  await textInView(page, 'From 0 to 100').waitFor();
  await turn('Low scores are fine too');
  await turn('When you eat carbohydrates');
  await turn('One question to remember');
  await turn('Worth keeping in mind');
  await press(page, 'Finish the lesson');
  await page.getByText('Lesson done. Nice work!').waitFor();
  await press(page, 'Continue');
  await press(page, 'Start');
  await page.getByText('0 of 7 done').filter({ visible: true }).first().waitFor();
  await page.reload();
  await page.getByText('Log your meals for a week').waitFor();
});

test('a meal counts for the challenge at once and opens from its history, and the challenge can be skipped', async (t) => {
  const app = await openApp(t, { addData: reach('foundations-1-log') });
  const { page } = app;
  const progress = watchProgram(app);
  await signIn(page, 'rosa@kiv.test');
  await page.getByText('Log your meals for a week').click();
  await press(page, 'Log a meal');
  await press(page, 'Continue');
  await press(page, 'Search foods and recipes');
  await page.getByRole('textbox').filter({ visible: true }).last().fill('banana');
  await buttonInView(page, /^Banana(?! ?[a-z])/).click();
  await press(page, 'Save quantity');
  await page.getByTestId('add-meal-sticky-cta').click();
  await page.getByText('1 of 7 logged').click();
  await page.getByText('Logged today').waitFor();
  await press(page, 'Banana');
  await page.getByTestId('add-meal-sticky-cta').waitFor();
  await page.goBack();
  await page.getByText('Logged today').waitFor();

  await press(page, 'Options');
  await press(page, 'I can’t do this challenge');
  await page.getByText('I’d rather do something else').dblclick();
  await page.getByText('On to the next step').waitFor();
  await press(page, 'Not now');

  await textInView(page, 'Look back at your week').waitFor();
  const { last, levels } = await progress();
  assert.deepEqual([last?.status, last?.task.name], ['SKIPPED', 'Log your meals for a week']);
  assert.deepEqual(levels, ['IN_PROGRESS', 'NOT_STARTED', 'NOT_STARTED']);
});

test('saving a recipe on the Home tab completes its challenge, and the level', async (t) => {
  const app = await openApp(t, { addData: reach('foundations-2-recipe') });
  const { page } = app;
  const progress = watchProgram(app);
  await signIn(page, 'rosa@kiv.test');
  await page.getByText('Save a colorful recipe').waitFor();
  await buttonInView(page, /^Add .* to my recipes$/).click();
  await page.getByText('Level completed').waitFor();
  await press(page, 'On to the next level');
  await textInView(page, 'Swaps you’ll hardly notice').waitFor();
  assert.deepEqual((await progress()).levels, ['COMPLETED', 'COMPLETED', 'IN_PROGRESS']);
  await page.reload();
  await textInView(page, 'Swaps you’ll hardly notice').waitFor();
});

test('scanned packs count for the challenge, and the last reflection is saved only once', async (t) => {
  const camera = fakeCamera(t);
  await camera.showBarcode('012345678905', 'UPCA');
  const app = await openApp(t, { ...camera, addData: reach('foundations-3-scan') });
  const { page, control } = app;
  const progress = watchProgram(app);
  let responses = 0;
  page.on('response', (answer) => {
    if (answer.url().endsWith('/response') && answer.ok()) responses += 1;
  });
  await signIn(page, 'rosa@kiv.test');

  await page.getByText('Scan two foods at home').click();
  await press(page, 'Scan a barcode');
  await page.getByText('1 of 2 scanned').waitFor();
  await page.keyboard.press('Escape');
  await press(page, 'Back');
  await camera.showBarcode('0295120000003', 'EAN13');
  await press(page, 'Scan a barcode');
  await page.getByText('Muesli').click();
  await page.getByText('On to the next step').waitFor();
  await press(page, 'Continue');
  await press(page, 'Start');

  await press(page, 'It was hard');
  await tapTwice(buttonInView(page, 'Next'));
  await press(page, 'Cravings');
  await tapTwice(buttonInView(page, 'Next'));
  const sliders = page.getByRole('slider').filter({ visible: true });
  await sliders.last().waitFor();
  for (const slider of await sliders.all()) await slider.press('ArrowRight');
  await press(page, 'Go back');
  await press(page, 'Next');
  await press(page, 'Next');
  await page.getByText('Everyone has hard weeks').waitFor();
  await control({ fault: '500', path: '/response', times: 1 });
  await press(page, 'Done');
  await waitForMessage(page, 'There was an error submitting this form.');
  await control({ fault: '500', path: '/user-program/', times: 1 });
  await press(page, 'Done');
  await waitForMessage(page, 'There was an error submitting this form.');
  // The message would cover the button that appears next.
  await page.getByText('There was an error submitting this form.').waitFor({ state: 'detached' });
  // A member may tap again just when the next page appears. This tap must not press its button.
  const letGo = await holdRequests(page, /user-program/);
  const underThumb = await tapOnWhatComes(buttonInView(page, 'Done'), async () => {
    await page.waitForTimeout(700);
    letGo();
  });
  assert.equal(underThumb, 'Wonderful');
  await page.waitForTimeout(300);
  await page.getByText('You’ve completed').waitFor();
  await press(page, 'Wonderful');
  assert.equal(responses, 1);
  const { status, last } = await progress();
  assert.deepEqual([status, last?.task.name], ['COMPLETED', 'Look back once more']);
  await page.reload();
  await page.getByText('Completed').first().waitFor();
});
