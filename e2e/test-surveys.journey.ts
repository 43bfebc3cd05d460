import { test } from 'node:test';

import { answerSurvey } from './support/answer-survey.ts';
import { openApp } from './support/app.ts';
import { goTo } from './support/go-to.ts';
import { signIn } from './support/sign-in.ts';

test('a survey counts once it is complete, and can be taken again', async (t) => {
  const { page, control } = await openApp(t);
  const press = (name: string) => page.getByRole('button', { name }).last().click();
  const openTask = (name: string, params = {}) => goTo(page, name, params);
  const form = page.frameLocator('iframe');
  await signIn(page, 'ulla@kiv.test');
  await page.getByText('To-do list').waitFor();

  await openTask('DescribeDiet');
  await press('Get started');
  await form.getByRole('button', { name: 'Send' }).waitFor();
  await press('Back');
  await press('Leave');
  await form.getByRole('button', { name: 'Send' }).waitFor({ state: 'detached' });

  await press('Get started');
  await form.getByRole('button', { name: 'Send' }).click();
  await form.getByText('Please answer this one, too.').first().waitFor();
  await control({ fault: 'lost-answer', path: 'participant', times: 1 });
  await answerSurvey(form);
  await page.getByText('Lessons error').waitFor();
  await press('Try again');
  await page.getByText('Get started').waitFor({ state: 'detached' });
  await openTask('DescribeDiet');
  await page.getByText(/^Task complete · Today/).waitFor();
  await press('Close');

  await openTask('SurveyTask', { participantEventKey: 'COMPLETE_HEALTH_ASSESSMENT' });
  await press('Edit this task');
  await press('Retake this survey');
  await answerSurvey(form);
  await page.getByText(/^Task complete · Today/).waitFor();
});

test('a finished lesson shows the day on which it was completed', async (t) => {
  const { page } = await openApp(t);
  await signIn(page, 'wanda@kiv.test');
  await page.getByText('My lessons').waitFor();
  await goTo(page, 'PastLessons');
  const lesson = page.getByRole('button', { name: /Sequence your fats effectively/ });
  await lesson.click();
  await page.frameLocator('iframe').getByRole('button', { name: 'Done' }).click();
  await lesson.waitFor({ state: 'detached' });
  await goTo(page, 'PastLessons');
  await lesson.filter({ hasText: 'Completed on' }).waitFor();
});
