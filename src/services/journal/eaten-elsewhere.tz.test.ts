import { startBackend } from 'test/backend';

import { Meal } from '~/domain/meal/meal';
import { getEventsOfDay } from '~/domain/test-programme/participant-events';
import { dispatchMutation, dispatchQuery } from '~/services/base/dispatch-endpoint';
import { scoringEndpoints } from '~/services/scoring/endpoints';
import { ParticipantEventSelectors } from '~/store/slices/journal';
import { getTimeZone } from '~/utils/time-zone';

import { journalApi } from './endpoints';
import { getParticipantEvents, submitParticipantEvent } from './participant-event-thunks';

const { getMealsForDate, submitMeal, updateMeal } = journalApi.endpoints;

test('a meal stays on the day and at the time of its place, wherever the member flies to', async () => {
  const { store } = await startBackend('fiona');
  const read = (day: number) =>
    dispatchQuery(
      store.dispatch,
      getMealsForDate.initiate(new Date(2026, 2, day), { forceRefetch: true, subscribe: false }),
    );
  const dinner = (foodId: string) => ({
    id: foodId,
    meal_type: 'Dinner',
    // Eight in the evening of 2 March.
    start_at: '2026-03-03T01:00:00.000Z',
    start_at_tz: 'America/New_York',
    dishes: [{ id: foodId, servings: [{ id: foodId, food: { id: foodId, name: '' }, quantity: '100' }] }],
  });
  for (const foodId of ['kale', 'test-muffin']) {
    const meal = new Meal(dinner(foodId)).prepareToSubmit();
    await dispatchMutation(store.dispatch, submitMeal.initiate(meal));
  }

  const [kale, muffin] = await read(2);
  const evening = { start_at: new Date(2026, 2, 2, 20).toISOString(), start_at_tz: getTimeZone() };
  expect(kale).toMatchObject(evening);
  // A fast is counted from the moment itself.
  expect(muffin?.start_at).toBe('2026-03-03T01:00:00.000Z');
  expect(await read(3)).toEqual([]);
  const span = { startDate: new Date(2026, 2, 2).toISOString(), endDate: new Date(2026, 2, 3).toISOString() };
  const history = scoringEndpoints.endpoints.scoreMealsWithInfo.initiate(span);
  const { meals } = await dispatchQuery(store.dispatch, history);
  expect(meals.find(({ id }) => id === 'kale')?.score_response?.meal).toMatchObject(evening);

  // An edit that has nothing to do with the time leaves it where it is.
  const snack = new Meal({ ...kale, meal_type: 'Snack' }).prepareToSubmit();
  await dispatchMutation(store.dispatch, updateMeal.initiate(snack));
  expect((await read(2)).find(({ id }) => id === 'kale')).toMatchObject({ ...evening, meal_type: 'Snack' });
});

test('who has reflected on their evening abroad isn’t asked about it again, but about today', async () => {
  const { store } = await startBackend('rosa');
  const evening = { measured_at: '2026-03-03T01:00:00.000Z', measured_at_tz: 'America/New_York' };
  await store.dispatch(submitParticipantEvent({ event_type: 'REFLECT_BIOLOGY_TASK', ...evening })).unwrap();
  await store.dispatch(getParticipantEvents()).unwrap();
  const events = ParticipantEventSelectors.selectAll(store.getState());
  const countOf = (day: number) => getEventsOfDay(events, new Date(2026, 2, day)).length;
  expect([countOf(2), countOf(3)]).toEqual([1, 0]);
});
