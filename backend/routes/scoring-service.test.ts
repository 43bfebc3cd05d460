import { startTestBackend } from '../test-backend.ts';

test('what a member ate before the test has one score, which later meals leave alone', async () => {
  const { call } = await startTestBackend();
  const scores = async () => [
    (await call('mona', 'GET', '/gateway/scoring-service/public/score-diet-ffq')).body.diet_score,
    (await call('mona', 'GET', '/monolith/api/kiv_app/v3/ffq-diet-score')).body.ffq_diet_score,
  ];
  const [score] = await scores();
  expect(score).toBeGreaterThan(0);

  await call('mona', 'POST', '/monolith/api/kiv_app/v3/meals', {
    id: 'sweets',
    meal_type: 'Snack',
    start_at: new Date().toISOString(),
    start_at_tz: 'UTC',
    dishes: [
      { id: 'dish', servings: [{ id: 'serving', food: { id: 'sweets' }, quantity: '300', unit: 'g' }] },
    ],
  });
  expect(await scores()).toEqual([score, score]);
});

test('days have scores from the day on which the first results come, those before it too', async () => {
  const { call } = await startTestBackend();
  const span = 'start_date=2000-01-01&end_date=2100-01-01';
  const countScores = async () =>
    (await call('lena', 'POST', `/gateway/scoring-service/public/day-score-series/?${span}`)).body.length;
  expect(await countScores()).toBe(0);
  await call(null, 'POST', '/dev', { member: 'lena', study_day: 16 });
  expect(await countScores()).toBe(13);
});
