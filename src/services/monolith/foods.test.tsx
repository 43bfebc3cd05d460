import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';

import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { foodCatalogueEndpoints } from '~/services/food-catalogue/endpoints';
import { userPhotoBaseUrl } from '~/services/user-photo/client';

import {
  estimateDishScoresByServings,
  getAlternativeFoodsById,
  getFoodById,
  getFoods,
  getFoodsBulk,
  getMealScoreByMeal,
  scoreFoodsBulk,
  scoreFoodWithId,
} from './food-requests';
import { foodSearchApi } from './foods';
import { uploadImageThunk, useUploadImageV2 } from './photo-upload';

// `compressPhoto` needs a canvas, which doesn't exist in tests.
jest.mock('~/platform/images/compress-photo', () => ({ compressPhoto: async (uri: string) => uri }));

const PHOTO = 'http://localhost/cms/pictures/pre-defined-meals/oatmeal.jpeg';

const serving = (id: string) => ({ id, food: { id, name: id }, quantity: '100', unit: 'g' as const });
const meal = (id: string) => ({
  dishes: [{ serves: 1, serves_eaten: 1, servings: [serving(id)] }],
  start_at: '2025-03-04T08:00:00.000Z',
  start_at_tz: 'UTC',
});

it('returns foods with their scores, and better alternatives', async () => {
  const { store, log } = await startBackend('rosa');
  const { dispatch } = store;
  const rice = await getFoodById(dispatch, { id: 'white-rice', country: 'GB' });
  expect(rice).toMatchObject({
    name: 'White rice',
    serving_sizes: [{ name: 'portion', amount: '180', unit: 'g' }],
  });
  const swaps = await getAlternativeFoodsById(dispatch, { foodId: rice.id });
  const { scores } = await scoreFoodsBulk(dispatch, { foods: [rice.id, swaps[0]!.id] });
  expect(scores[1]!.score).toBeGreaterThan(scores[0]!.score!);
  const bulk = await getFoodsBulk(dispatch, { body: { food_ids: ['kefir'] }, withScores: true });
  const kefir = await scoreFoodWithId(dispatch, { foodId: 'kefir' });
  expect(bulk.kefir?.score).toBe(kefir.score);
  expect((await scoreFoodWithId(dispatch, { foodId: 'red-wine' })).info_tab).toBe('ALCOHOL');
  await expect(getFoodById(dispatch, { id: '../meals' })).rejects.toMatchObject({ status: 404 });
  expect(log).toEqual([]);
});

it.each([
  ['0295120000003', 3],
  ['012345678905', 1],
  ['5013665115311', 1],
  ['1234567890123', 0],
  ['0 1/2?', 0],
])('finds the foods with the barcode %s', async (barcode, count) => {
  const { store } = await startBackend('frank');
  const { publicGetFoodsByBarcode } = foodCatalogueEndpoints.endpoints;
  const { getFoodByBarcode } = foodSearchApi.endpoints;
  const found = await dispatchQuery(
    store.dispatch,
    publicGetFoodsByBarcode.initiate({ barcode, country: 'GB' }),
  );
  const { results } = await dispatchQuery(store.dispatch, getFoodByBarcode.initiate({ barcode }));
  expect([found.length, results.length]).toEqual([count, count]);
  if (count > 0) expect((await getFoods(store.dispatch, { barcode })).results).toHaveLength(count);
});

it('a request for the score of another meal aborts the earlier one', async () => {
  const { store } = await startBackend('rosa');
  const older = getMealScoreByMeal(store.dispatch, meal('kale'));
  const newer = estimateDishScoresByServings(store.dispatch, [serving('crisps')]);
  await expect(older).rejects.toMatchObject({ name: 'RTKQFetchError', isAbortError: true });
  expect((await newer).score).toBeLessThan(50);

  const twice = [
    getMealScoreByMeal(store.dispatch, meal('kale')),
    getMealScoreByMeal(store.dispatch, meal('kale')),
  ];
  const [once, again] = await Promise.all(twice);
  expect(again).toEqual(once);
});

it('uploads photos and returns their addresses, or throws RTKQFetchError', async () => {
  const { store, control } = await startBackend('rosa');
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const photo = await store.dispatch(uploadImageThunk({ id: 'photo-1', uri: PHOTO })).unwrap();
  expect(photo.id).toBe('photo-1');
  expect((await fetch(photo.url)).headers.get('content-type')).toBe('image/jpeg');

  const { result } = renderHook(() => useUploadImageV2(), { wrapper });
  const saved = await result.current(PHOTO);
  expect(saved.source_url_external).toBe(`${userPhotoBaseUrl}public/photo/${saved.photo_id}`);
  expect((await fetch(saved.source_url_external)).status).toBe(401);

  await control({ fault: '500', path: 'photo' });
  await expect(result.current(PHOTO)).rejects.toMatchObject({ name: 'RTKQFetchError', status: 500 });
  const failed = store.dispatch(uploadImageThunk({ id: 'photo-2', uri: PHOTO }));
  await expect(failed.unwrap()).rejects.toMatchObject({ name: 'RTKQFetchError', status: 500 });
});
