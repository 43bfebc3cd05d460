import { startBackend } from 'test/backend';

import { userHealthAssessmentEndpoints } from './endpoints';

const { getAssessments, getQuestions, setQuestions } = userHealthAssessmentEndpoints.endpoints;

test('changed answers update the assessment, and unanswered questions stay empty', async () => {
  const { store, log } = await startBackend('frank');
  const assess = () => store.dispatch(getAssessments.initiate(undefined, { forceRefetch: true })).unwrap();
  expect(await assess()).toMatchObject({
    activity_level: null,
    avg_sleep_time_min: null,
    gut_conditions: [],
  });

  const questions = [
    { id: 'SLEEP_TIME', answer: '23:00' },
    { id: 'WAKE_UP_TIME', answer: '06:30' },
    { id: 'SLEEP_TIME_DAYS_OFF', answer: '00:30' },
    { id: 'WAKE_UP_TIME_DAYS_OFF', answer: '09:00' },
    { id: 'MODERATE_VIGOROUS_ACTIVITIES', answer: '150' },
  ];
  await store.dispatch(setQuestions.initiate({ questions })).unwrap();
  expect(await store.dispatch(getQuestions.initiate()).unwrap()).toEqual(questions);
  expect(await assess()).toMatchObject({
    activity_level: 'OPTIMAL',
    avg_sleep_time_min: Math.round((5 * 450 + 2 * 510) / 7),
    moderate_vigorous_activities_min: 150,
  });

  const wrong = { questions: [{ id: 'SLEEP_TIME', answer: 'late' }] };
  expect((await store.dispatch(setQuestions.initiate(wrong))).error).toMatchObject({ status: 400 });
  expect(log).toEqual([]);
});
