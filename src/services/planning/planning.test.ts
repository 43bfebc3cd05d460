import { waitFor } from '@testing-library/react';
import { startBackend } from 'test/backend';

import { planningEndpoints } from './endpoints';

const {
  addRecipeToPlan,
  deleteAllPlans,
  generateNewPlan,
  getLatestPlan,
  getMealScore,
  getPlanByStartDate,
  removeRecipeFromPlan,
  updateRecipePlannedQuantity,
  updateRecipesMealTypes,
} = planningEndpoints.endpoints;

const SOUP = 'red-lentil-soup-with-lemon';
const CHILLI = 'three-bean-chilli';
const week = { startDate: '2026-12-21' };

afterEach(() => jest.useRealTimers());

async function startWithPlan() {
  jest.useFakeTimers({ advanceTimers: true, doNotFake: ['Date', 'queueMicrotask', 'nextTick'] });
  const { store, control, log } = await startBackend('rosa');
  const { dispatch } = store;
  const settle = () => Promise.all(dispatch(planningEndpoints.util.getRunningQueriesThunk()));
  const planned = () => getPlanByStartDate.select(week)(store.getState()).data?.planned_recipes;
  const { id: planId } = await dispatch(generateNewPlan.initiate(week)).unwrap();
  await dispatch(getPlanByStartDate.initiate(week));
  const plan = { planId, ...week };
  return { store, dispatch, control, log, settle, planned, plan };
}

test('a plan shows changes immediately, and reloads when the member pauses', async () => {
  const { dispatch, planned, plan, settle, store, log } = await startWithPlan();
  const soup = dispatch(addRecipeToPlan.initiate({ ...plan, recipeId: SOUP, category: 'dinner' }));
  expect(planned()).toEqual([{ recipe_id: SOUP, category: 'dinner', isLoading: true }]);
  await soup.unwrap();
  await dispatch(addRecipeToPlan.initiate({ ...plan, recipeId: CHILLI, category: 'LUNCH' })).unwrap();
  expect(planned()).toMatchObject([{ planned_recipe_id: expect.any(String), isLoading: true }, {}]);

  await jest.advanceTimersByTimeAsync(3900);
  expect(planned()?.every(({ isLoading }) => isLoading)).toBe(true);
  await jest.advanceTimersByTimeAsync(200);
  await settle();
  expect(planned()).toMatchObject([
    { recipe_id: SOUP, category: 'DINNER', quantity_planned: 1, original_number_of_servings: 4 },
    { recipe_id: CHILLI, name: 'Three-bean chilli' },
  ]);

  const [first, second] = planned()!.map((one) => one.planned_recipe_id!);
  await dispatch(getLatestPlan.initiate());
  const moved = dispatch(
    updateRecipesMealTypes.initiate({ recipes: { LUNCH: [first!], DINNER: [second!] } }),
  );
  const latest = () => getLatestPlan.select()(store.getState()).data;
  expect(latest()?.planned_recipes.map(({ category }) => category)).toEqual(['LUNCH', 'DINNER']);
  await moved.unwrap();
  const change = { planId: plan.planId, recipeId: second!, newQuantity: 6 };
  await dispatch(updateRecipePlannedQuantity.initiate(change)).unwrap();
  await settle();
  expect(planned()?.[1]).toMatchObject({ category: 'DINNER' });
  const { score } = await dispatch(getMealScore.initiate(plan)).unwrap();
  expect(score).toBeGreaterThan(80);

  await dispatch(removeRecipeFromPlan.initiate({ ...plan, plannedRecipeId: first! })).unwrap();
  expect(planned()).toHaveLength(1);
  await dispatch(deleteAllPlans.initiate()).unwrap();
  await settle();
  expect(latest()).toBeNull();
  const { data } = await dispatch(getPlanByStartDate.initiate(week, { forceRefetch: true }));
  expect(data).toBeNull();
  expect(log).toEqual([]);
});

test('two plans that change within seconds both reload', async () => {
  const { store, dispatch, planned, plan, settle } = await startWithPlan();
  const nextWeek = { startDate: '2026-12-28' };
  const { id } = await dispatch(generateNewPlan.initiate(nextWeek)).unwrap();
  await dispatch(getPlanByStartDate.initiate(nextWeek));
  await dispatch(addRecipeToPlan.initiate({ ...plan, recipeId: SOUP, category: 'LUNCH' })).unwrap();
  const next = { planId: id, ...nextWeek, recipeId: CHILLI, category: 'LUNCH' } as const;
  await dispatch(addRecipeToPlan.initiate(next)).unwrap();
  await jest.advanceTimersByTimeAsync(4100);
  await settle();
  expect(planned()).toMatchObject([{ name: 'Red lentil soup with lemon' }]);
  const { data } = getPlanByStartDate.select(nextWeek)(store.getState());
  expect(data?.planned_recipes).toMatchObject([{ name: 'Three-bean chilli' }]);
});

test('a change shows even if its response arrives after the plan has reloaded', async () => {
  const { dispatch, planned, plan, settle } = await startWithPlan();
  const answerLate = async (begin: () => Promise<unknown>) => {
    const { fetch } = globalThis;
    const { promise: isLetGo, resolve: letGo } = Promise.withResolvers<void>();
    jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
      await isLetGo;
      return fetch(...request);
    });
    const change = begin();
    await jest.advanceTimersByTimeAsync(15_000);
    await settle();
    letGo();
    await change;
    await jest.advanceTimersByTimeAsync(4100);
    await settle();
  };
  await answerLate(() =>
    dispatch(addRecipeToPlan.initiate({ ...plan, recipeId: SOUP, category: 'DINNER' })).unwrap(),
  );
  expect(planned()).toMatchObject([{ name: 'Red lentil soup with lemon' }]);
  const plannedRecipeId = planned()![0]!.planned_recipe_id!;
  await answerLate(() => dispatch(removeRecipeFromPlan.initiate({ ...plan, plannedRecipeId })).unwrap());
  expect(planned()).toEqual([]);
});

test('changes to a plan are undone if the service refuses them', async () => {
  const { dispatch, control, planned, plan } = await startWithPlan();
  for (const recipeId of [SOUP, 'red-cabbage-slaw'])
    await dispatch(addRecipeToPlan.initiate({ ...plan, recipeId, category: 'DINNER' })).unwrap();
  const before = planned();
  expect(before).toHaveLength(2);
  await control({ fault: '500', path: '/plans/' });
  await Promise.all([
    dispatch(addRecipeToPlan.initiate({ ...plan, recipeId: CHILLI, category: 'DINNER' })),
    dispatch(removeRecipeFromPlan.initiate({ ...plan, plannedRecipeId: before![0]!.planned_recipe_id! })),
  ]);
  await waitFor(() => expect(planned()).toEqual(before));
});

test('a new plan can contain suggested recipes, or those of the last plan', async () => {
  const { store, dispatch } = await startWithPlan();
  const make = (options: object) => dispatch(generateNewPlan.initiate(options)).unwrap();
  const nextWeek = { startDate: '2026-12-28' };
  await dispatch(getPlanByStartDate.initiate(nextWeek));
  const filled = await make({ pre_populate: true, ...nextWeek });
  // The new plan is in the cache, even before the week has reloaded.
  expect(getPlanByStartDate.select(nextWeek)(store.getState())).toMatchObject({ data: filled });
  const ids = filled.planned_recipes.map((one) => one.recipe_id);
  expect(new Set(ids).size).toBe(9);
  const copy = await make({ copyLastPlan: true, startDate: '2027-01-04' });
  expect(copy.planned_recipes.map((one) => one.recipe_id)).toEqual(ids);
  const again = await make({ startDate: '2026-12-28' });
  expect(again).toEqual(filled);
  const earlier = await make({ copyLastPlan: true, startDate: '2026-12-14' });
  expect(earlier.planned_recipes).toHaveLength(9);
  const monday = new Date(`${(await make({})).start_date}T12:00:00`);
  expect(monday.getDay()).toBe(1);
});
