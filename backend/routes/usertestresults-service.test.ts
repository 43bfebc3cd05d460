import { addDays } from '../rules/days.ts';
import { findFood } from '../tables/foods.ts';
import { startTestBackend } from '../test-backend.ts';

const MOVE_WANDA = '/monolith/api/kiv_app/v3/users/test_start_date?for_username=wanda';

test('a retest has no results until its sample was sent', async () => {
  const { call } = await startTestBackend();
  const testsWithResults = async (): Promise<number[]> => {
    const { body } = await call('olga', 'GET', '/gateway/usertestresults-service/public/results/me');
    return body.test_results.map(({ testing_cycle }: { testing_cycle: number }) => testing_cycle);
  };
  const daysAgo = (days: number) => addDays(new Date().toISOString().slice(0, 10), -days);
  const RETEST = '/gateway/testingcycle-service/public/config/me/olga-test-2';
  const begun = await call('olga', 'PATCH', RETEST, { test_start_date: daysAgo(40) });

  expect(begun.status).toBe(200);
  expect(await testsWithResults()).toEqual([1]);
  const sample = {
    id: 'sample',
    event_type: 'RETURN_STOOL_SAMPLE',
    measured_at: `${daysAgo(37)}T09:00:00.000Z`,
    measured_at_tz: 'UTC',
    test_configuration_id: 'olga-test-2',
  };
  const EVENTS = '/monolith/api/kiv_app/v3/participant-events/';
  expect((await call('olga', 'POST', EVENTS, sample)).status).toBe(201);
  expect(await testsWithResults()).toEqual([1, 2]);
});

test.each([
  ['Asia/Tokyo', 'America/Los_Angeles', '2027-01-09T15:00:00.000Z'],
  ['America/Los_Angeles', 'Asia/Tokyo', '2027-01-10T08:00:00.000Z'],
])('a retest that was planned in %s begins on the same day in %s', async (home, abroad, test_start_date) => {
  const { call } = await startTestBackend();
  const arriveIn = (measured_at_tz: string) =>
    call('olga', 'POST', '/monolith/api/kiv_app/v3/participant-events/', {
      id: measured_at_tz,
      event_type: 'APP_READY',
      measured_at: new Date().toISOString(),
      measured_at_tz,
    });
  await arriveIn(home);
  const CONFIGURATIONS = '/gateway/testingcycle-service/public/config/me';
  await call('olga', 'PATCH', `${CONFIGURATIONS}/olga-test-2`, { test_start_date });
  await arriveIn(abroad);
  const { body } = await call('olga', 'GET', `${CONFIGURATIONS}/latest`);
  expect(body.test_configurations).toMatchObject([{ test_start_date: '2027-01-10' }]);
});

test.each([
  ['America/Los_Angeles', '2027-03-25T07:00:00Z'],
  ['Pacific/Auckland', '2027-03-24T11:00:00Z'],
  ['Pacific/Honolulu', '2027-03-25T10:00:00Z'],
])('in %s, the results arrive at midnight local time', async (measured_at_tz, midnight) => {
  let now = Date.parse(midnight) - 60_000;
  const { call } = await startTestBackend({ trueTime: () => now });
  await call(null, 'GET', '/dev?member=wanda&study_day=16');
  const event = { id: 'here', event_type: 'APP_READY', measured_at: '2027-03-24T00:00:00Z', measured_at_tz };
  await call('wanda', 'POST', '/monolith/api/kiv_app/v3/participant-events/', event);
  await call('stella', 'POST', MOVE_WANDA, { start_date: '2027-03-09' });
  const shippedAt = async () => {
    const { body } = await call('wanda', 'GET', '/gateway/usertestresults-service/public/results/me');
    return body.test_results[0]?.results.glucose.results_shipped_at;
  };
  expect(await shippedAt()).toBeUndefined();
  now += 2 * 60_000;
  // The results are dated 9:00 local time.
  expect(Date.parse(await shippedAt()) - Date.parse(midnight)).toBe(9 * 3600 * 1000);
});

test('results that have arrived stay visible when the member flies west to the day before', async () => {
  const { call } = await startTestBackend();
  const setTime = (time: string) => call(null, 'POST', '/dev', { time });
  await setTime('2027-03-24T15:30:00Z');
  await call(null, 'GET', '/dev?member=wanda&study_day=16');
  const arriveIn = (measured_at_tz: string, who = 'wanda') =>
    call(who, 'POST', '/monolith/api/kiv_app/v3/participant-events/?for_username=wanda', {
      id: `${who} in ${measured_at_tz}`,
      event_type: 'APP_READY',
      measured_at: '2027-03-24T00:00:00Z',
      measured_at_tz,
    });
  await call('stella', 'POST', MOVE_WANDA, { start_date: '2027-03-09' });
  const results = async () =>
    (await call('wanda', 'GET', '/gateway/usertestresults-service/public/results/me')).body.test_results;
  // The time zone of staff who act for her is ignored.
  await arriveIn('Asia/Tokyo', 'stella');
  expect(await results()).toHaveLength(0);
  await arriveIn('Asia/Tokyo');
  expect(await results()).toHaveLength(1);
  await setTime('2027-03-25T03:30:00Z');
  await arriveIn('America/Los_Angeles');
  expect(await results()).toHaveLength(1);
});

test('the foods in a member’s gut results stay the same when the choice of foods changes', async () => {
  const { call } = await startTestBackend();
  const boosters = async (): Promise<{ food_id: string }[]> =>
    (await call('rosa', 'GET', '/gateway/usertestresults-service/public/results/me')).body.test_results[0]
      .results.microbiome.boosters;
  const told = await boosters();
  // Gut results are only chosen from foods with a picture, so this food would no longer be chosen.
  delete findFood(told[0]!.food_id)!.picture;
  expect(await boosters()).toEqual(told);
});
