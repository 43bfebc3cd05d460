import { startBackend } from 'test/backend';

import { Meal } from '~/domain/meal/meal';
import { dispatchMutation, dispatchQuery } from '~/services/base/dispatch-endpoint';
import { readAuthHeader } from '~/services/base/headers';
import { explanationEndpoints } from '~/services/explanation/endpoints';
import { journalApi } from '~/services/journal/endpoints';
import { foodSearchApi } from '~/services/monolith/foods';
import { scoringEndpoints } from '~/services/scoring/endpoints';
import { transformServingsToAPIType } from '~/services/scoring/transforms';
import { userPhotoBaseUrl } from '~/services/user-photo/client';
import { userPhotoServiceEndpoints } from '~/services/user-photo/endpoints';
import type { IngredientServing } from '~/store/slices/core-loop-meal-logging';
import { getLocalDateFromDate } from '~/utils/dates';
import { getTimeZone } from '~/utils/time-zone';

import { mealRecognitionBaseUrl } from './client';
import { mealRecognitionEndpoints } from './endpoints';
import { transformMealRecognitionResponseV3 } from './transforms';

const BURRITO_BOWL = 'http://localhost/cms/pictures/pre-defined-meals/chicken-burrito-bowl.jpeg';

it('a photographed meal with a better ingredient is scored, logged and counted for the day', async () => {
  const { store, log } = await startBackend('fiona');
  const { dispatch } = store;

  const file = { filename: 'meal.jpg', type: 'PHOTO_LOGGING' } as const;
  const { getPhotoUploadUrl } = userPhotoServiceEndpoints.endpoints;
  const { upload_url, photo_id } = await dispatchMutation(dispatch, getPhotoUploadUrl.initiate(file));
  const headers = { 'Content-Type': 'image/jpeg', 'x-goog-content-length-range': '0,10485760' };
  const body = await (await fetch(BURRITO_BOWL)).blob();
  expect((await fetch(upload_url, { method: 'PUT', headers, body })).status).toBe(200);

  const imageUrl = `${userPhotoBaseUrl}public/photo/${photo_id}`;
  const query = new URLSearchParams({ imageUrl, photoId: photo_id, country: 'GB', with_quick_swaps: 'true' });
  const stream = await fetch(`${mealRecognitionBaseUrl}public/app/v3/meal-from-photo?${query}`, {
    method: 'POST',
    headers: { Accept: 'text/event-stream', Authorization: await dispatch(readAuthHeader) },
  });
  const [, title = '', meal = ''] = /^data: (.*)[^]*^data: (\{.*)/m.exec(await stream.text()) ?? [];
  const recognised = transformMealRecognitionResponseV3(JSON.parse(meal));
  const suggestion_id = recognised.photoLoggingSuggestionId!;

  const score = async (servings: IngredientServing[]) => {
    const publicScoreMealRequestBody = {
      meals: [{ dishes: [{ servings: transformServingsToAPIType(servings) }] }],
    };
    const { scoreMeals } = scoringEndpoints.endpoints;
    return (await dispatchMutation(dispatch, scoreMeals.initiate({ publicScoreMealRequestBody }))).meals[0]!;
  };
  const rice = recognised.servings.find(({ quickSwaps }) => quickSwaps)!;
  const better = rice.quickSwaps![0]!;
  const servings = recognised.servings.map((serving) => (serving === rice ? better : serving));
  const scored = await score(servings);
  expect(scored.score).toBeGreaterThan((await score(recognised.servings)).score!);
  const mealExplanationRequest = { ...scored, id: 'meal', rank: 'GOOD' };
  const { createMealExplanation } = explanationEndpoints.endpoints;
  const explained = await dispatchMutation(
    dispatch,
    createMealExplanation.initiate({ mealExplanationRequest }),
  );
  expect(explained.explanation).toMatch(/plants|bacteria|gut/);

  const now = new Date().toISOString();
  const dishes = [{ id: 'dish', name: title, servings, photo_logging_photo_id: photo_id }];
  const timing = { start_at: now, start_at_tz: getTimeZone() };
  const submission = new Meal({ name: title, meal_type: 'lunch', dishes, ...timing }).prepareToSubmit();
  const logged = await dispatchMutation(dispatch, journalApi.endpoints.submitMeal.initiate(submission));
  expect(logged).toMatchObject({ name: 'Chicken burrito bowl with rice and beans', id: submission.id });

  const { linkMealToSuggestion, addNewSwap } = mealRecognitionEndpoints.endpoints;
  const link = { dishId: 'dish', mealId: logged.id, suggestionId: suggestion_id };
  await dispatchMutation(dispatch, linkMealToSuggestion.initiate(link));
  const food_ids = [rice.food.id, better.food.id];
  const { getFoodsBatch } = foodSearchApi.endpoints;
  const [old, fresh] = await dispatchQuery(
    dispatch,
    getFoodsBatch.initiate({ body: { food_ids }, country: 'GB' }),
  );
  expect(old?.reference_product_parent).toEqual(fresh?.reference_product_parent);
  const swap = { original_ingredient_id: rice.food.id, new_ingredient_id: better.food.id, suggestion_id };
  await dispatchMutation(dispatch, addNewSwap.initiate([swap]));
  await dispatchMutation(dispatch, addNewSwap.initiate([]));

  const today = getLocalDateFromDate(new Date());
  const day = { startDate: today, endDate: today };
  const series = await dispatchQuery(dispatch, scoringEndpoints.endpoints.dayScoreSeries.initiate(day));
  expect(series).toEqual([{ date: today, day_score: scored.score }]);
  expect(log).toEqual([]);
});
