import { DatabaseSync } from 'node:sqlite';

import { startTestBackend } from '../test-backend.ts';

const PATH = '/gateway/rewards-service/public/v1';
const TODAY = '2027-05-12';

/** Starts a backend at noon on a Wednesday in London. Fiona hasn't logged any meals yet. */
async function startWithFiona() {
  const { call, tokenOf } = await startTestBackend();
  let now = '';
  const setTime = (time: string) => {
    now = time;
    return call(null, 'POST', '/dev', { time });
  };
  await setTime(`${TODAY}T11:00:00Z`);

  const get = async (path: string) => (await call('fiona', 'GET', `${PATH}/${path}`)).body;
  const post = (path: string, body?: unknown) => call('fiona', 'POST', `${PATH}/${path}`, body);
  const meal = (id: string) => ({
    id,
    meal_type: 'Lunch',
    start_at: now,
    start_at_tz: 'Europe/London',
    dishes: [
      {
        id: `${id}-dish`,
        serves: 1,
        serves_eaten: 1,
        servings: [{ food: { id: 'kale' }, quantity: 100, unit: 'g' }],
      },
    ],
  });
  const log = async (id: string, query = '', start_at_tz = 'Europe/London') => {
    await call('fiona', 'POST', '/monolith/api/kiv_app/v3/meals/', { ...meal(id), start_at_tz });
    return (await post(`rewards/meal?${query}`, { meal: { id } })).body;
  };
  const summary = () => get('rewards?time_zone=Europe/London');
  return { call, tokenOf, setTime, get, post, meal, log, summary };
}

const beansIn = ({ wallet }: { wallet: { balance: number }[] }) => wallet[0]!.balance;

test('a meal is rewarded only once, and all responses show the same totals', async () => {
  const { call, get, post, log, summary } = await startWithFiona();
  expect(await summary()).toMatchObject({
    streak: { total_length: 0 },
    avatar_metadata: { mood: 'CURIOUS' },
  });

  const reward = await log('lunch');
  expect(reward).toMatchObject({ is_streak_trigger: true, streak: { current_streak_length: 1 } });
  expect(reward.streak.streak_status[TODAY]).toBe('HIT');
  expect((await post('rewards/meal', { meal: { id: 'lunch' } })).body).toEqual(reward);

  const values = reward.reward_breakdowns.map(({ value }: { value: number }) => value);
  const earned = values.reduce((sum: number, value: number) => sum + value, 0);
  const after = await summary();
  expect(after).toMatchObject({
    streak: { total_length: 1, latest_hit_date: TODAY },
    aggregated_logging_details: { total_meals_today: 1, total_plants_this_week: 1 },
  });
  expect(beansIn(after)).toBe(earned);
  expect((await get('wallet/accounts/currency?currency=BEAN')).balance).toBe(earned);
  expect(await get('rewards/plant-diversity?from_date=2027-05-10&to_date=2027-05-16')).toMatchObject({
    total_plants: 1,
    plants: [{ id: 'kale', photos: [{ url: expect.stringContaining('/kale.webp') }] }],
  });

  const ofSomebodyElse = await call('frank', 'POST', `${PATH}/rewards/meal`, { meal: { id: 'lunch' } });
  expect(ofSomebodyElse.status).toBe(404);
});

test('a meal gets its reward even if the app never requests it, as soon as the disk has space', async () => {
  const { call, setTime, post, meal, summary } = await startWithFiona();
  await call('fiona', 'POST', '/monolith/api/kiv_app/v3/meals/', meal('forgotten'));
  expect(beansIn(await summary())).toBe(0);
  await setTime(`${TODAY}T11:05:00Z`);
  const writing = jest.spyOn(DatabaseSync.prototype, 'exec').mockImplementation(() => {
    throw new Error('database or disk is full');
  });
  expect(beansIn(await summary())).toBe(0);
  writing.mockRestore();
  const beans = beansIn(await summary());
  expect(beans).toBeGreaterThan(0);
  await post('rewards/meal', { meal: { id: 'forgotten' } });
  expect(beansIn(await summary())).toBe(beans);
});

test('deleting a meal takes back its reward, and three meals at the same time in different time zones count as one day', async () => {
  const { call, log, summary } = await startWithFiona();
  for (const id of ['first', 'second']) {
    await log(id);
    expect(beansIn(await summary())).toBeGreaterThan(0);
    await call('fiona', 'DELETE', `/monolith/api/kiv_app/v3/meals/${id}`);
    expect(beansIn(await summary())).toBe(0);
  }
  await log('here');
  await log('far west', '', 'Pacific/Pago_Pago');
  const reward = await log('far east', '', 'Pacific/Kiritimati');
  expect(reward).toMatchObject({ is_streak_trigger: false, streak: { current_streak_length: 1 } });
});

test('plants count as new each week, which begins on the usual day for the phone’s language', async () => {
  const { call, setTime, tokenOf, meal } = await startWithFiona();
  const american = { token: await tokenOf('fiona'), language: 'en-US' };
  const logOn = async (day: string) => {
    await setTime(`${day}T11:00:00Z`);
    await call(american, 'POST', '/monolith/api/kiv_app/v3/meals/', meal(day));
    const { body: reward } = await call(american, 'POST', `${PATH}/rewards/meal`, { meal: { id: day } });
    const { body } = await call(american, 'GET', `${PATH}/rewards?time_zone=Europe/London`);
    const categories = reward.reward_breakdowns.map(({ category }: { category: string }) => category);
    return {
      isNew: categories.includes('UNIQUE_PLANT_COUNT'),
      plants: body.aggregated_logging_details.total_plants_this_week,
    };
  };
  const [saturday, sunday] = [await logOn('2027-05-15'), await logOn('2027-05-16')];
  expect([saturday, sunday]).toEqual([
    { isNew: true, plants: 1 },
    { isNew: true, plants: 1 },
  ]);
});

test('trying out a meal returns its reward, but saves nothing', async () => {
  const { call, post, meal, summary } = await startWithFiona();
  const before = await summary();
  const tryOut = async () =>
    (await post('rewards/meal?is_ephemeral_meal=true', { meal: meal('tried') })).body;
  const reward = await tryOut();
  expect(reward).toMatchObject({ is_streak_trigger: false, streak: { current_streak_length: 0 } });
  expect(reward.reward_breakdowns.length).toBeGreaterThan(2);
  expect(await summary()).toEqual(before);

  await call(null, 'POST', '/dev', { tried_meal_starts_streak: 'true' });
  expect((await tryOut()).is_streak_trigger).toBe(true);
});

test('the day after a missed one, a meal can save the streak', async () => {
  const { setTime, get, log, summary } = await startWithFiona();
  await log('first');
  await setTime('2027-05-14T08:00:00Z');
  const repair = { type: 'StreakRepairAvailable', repairable_date: '2027-05-13' };
  expect((await summary()).unlocked_items).toContainEqual(repair);

  const reward = await log('second', 'with_streak_repair=true');
  expect(reward.streak).toMatchObject({
    current_streak_length: 3,
    streak_status: { '2027-05-13': 'REPAIRED', '2027-05-14': 'HIT' },
  });
  expect(await get('rewards/streaks?from_date=2027-05-12&to_date=2027-05-15')).toEqual({
    streak_status: {
      '2027-05-12': 'HIT',
      '2027-05-13': 'REPAIRED',
      '2027-05-14': 'HIT',
      '2027-05-15': 'AVAILABLE',
    },
    current_streak_total_length: 3,
    longest_streak_length: 3,
    total_streak_hit_dates: 2,
  });
  expect((await summary()).unlocked_items).not.toContainEqual(repair);
});

test('a meal repairs the streak even if the app never requests its reward', async () => {
  const { call, setTime, log, meal, summary } = await startWithFiona();
  await log('first');
  await setTime('2027-05-14T08:00:00Z');
  await call('fiona', 'POST', '/monolith/api/kiv_app/v3/meals/', meal('forgotten'));
  await setTime('2027-05-14T08:05:00Z');
  expect(await summary()).toMatchObject({ streak: { total_length: 3 } });
});

test('a meal that was photographed in the evening and logged the next morning counts for the evening', async () => {
  const { call, setTime, post, meal, log, summary } = await startWithFiona();
  await log('first');
  await setTime('2027-05-14T06:30:00Z');
  // 23:57 on 13 May in London.
  const late = { ...meal('late'), start_at: '2027-05-13T22:57:00Z' };
  await call('fiona', 'POST', '/monolith/api/kiv_app/v3/meals/', late);
  const { body: reward } = await post('rewards/meal?with_streak_repair=true', { meal: { id: 'late' } });
  expect(reward).toMatchObject({ is_streak_trigger: true, streak: { current_streak_length: 2 } });
  expect(await summary()).toMatchObject({
    streak: { total_length: 2 },
    aggregated_logging_details: { total_meals_today: 0 },
  });
});

test('a meal that was photographed before midnight can still repair the streak after midnight', async () => {
  const { call, setTime, post, meal, log } = await startWithFiona();
  await log('first');
  await setTime('2027-05-14T23:02:00Z');
  const late = { ...meal('late'), start_at: '2027-05-14T22:57:00Z' };
  await call('fiona', 'POST', '/monolith/api/kiv_app/v3/meals/', late);
  // After midnight, the app sends `false`: a meal of the new day couldn't repair the streak.
  const { body: reward } = await post('rewards/meal?with_streak_repair=false', { meal: { id: 'late' } });
  expect(reward.streak).toMatchObject({
    current_streak_length: 3,
    streak_status: { '2027-05-13': 'REPAIRED', '2027-05-14': 'HIT' },
  });
});

test('after a flight, days follow the new time zone, even if the app first sends the old one', async () => {
  const { get, setTime, log } = await startWithFiona();
  await log('before');
  await setTime('2027-05-12T22:30:00Z');
  await get('rewards?time_zone=Europe/London');
  await get('rewards?time_zone=Asia/Tokyo');
  await log('breakfast', '', 'Asia/Tokyo');
  expect(await get('rewards?time_zone=Asia/Tokyo')).toMatchObject({
    streak: { total_length: 2 },
    aggregated_logging_details: { total_meals_today: 1 },
  });
});

test('a flight across the date line to the day before keeps the streak and the week’s plants', async () => {
  const { get, setTime, log } = await startWithFiona();
  await get('rewards?time_zone=Pacific/Auckland');
  for (const day of ['2027-05-18', '2027-05-19']) {
    await setTime(`${day}T20:00:00Z`);
    await log(day, '', 'Pacific/Auckland');
  }
  await setTime('2027-05-20T06:00:00Z');
  const inTheWest = await get('rewards?time_zone=America/Los_Angeles');
  expect(inTheWest).toMatchObject({
    streak: { total_length: 2, latest_hit_date: '2027-05-20' },
    aggregated_logging_details: { total_meals_today: 1, total_plants_this_week: 1 },
  });
});

test('a phone that can’t detect its time zone gets all totals', async () => {
  const { get, log } = await startWithFiona();
  await log('lunch', '', 'Etc/Unknown');
  const seen = { aggregated_logging_details: { total_meals_today: 1 } };
  expect(await get('rewards?time_zone=Etc/Unknown')).toMatchObject(seen);
});

test('a double tap buys only one level, and members can’t buy a level that they can’t pay for', async () => {
  const { call, post } = await startWithFiona();
  const buy = (level: number) =>
    call('frank', 'POST', `${PATH}/rewards/purchase/level?product_id=level-${level}`);
  const summary = async () => (await call('frank', 'GET', `${PATH}/rewards`)).body;
  const { price, product_id } = (await summary()).unlocked_items[0];
  expect(product_id).toBe('level-2');
  const beans = beansIn(await summary());

  const [first, second] = await Promise.all([buy(2), buy(2)]);
  expect(first.body).toEqual({
    beans_before_purchase: beans,
    beans_after_purchase: beans - price,
    previous_level: 1,
    new_level: 2,
    new_benefits: ['FIBRE'],
  });
  expect(second).toEqual(first);
  expect(await summary()).toMatchObject({ level_details: { current_level_number: 2 } });
  expect(beansIn(await summary())).toBe(beans - price);

  expect((await buy(4)).status).toBe(409);
  expect((await post('rewards/purchase/level?product_id=level-2')).status).toBe(402);
});
