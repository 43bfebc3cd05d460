import { subDays } from 'date-fns';
import { startBackend } from 'test/backend';

import { Meal } from '~/domain/meal/meal';
import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { journalApi } from '~/services/journal/endpoints';
import { createStore } from '~/store/store';
import { getLocalDateFromDate } from '~/utils/dates';

import { changeSavedMeal } from './change-saved-meal';

const { getMeal, updateMeal } = journalApi.endpoints;

test('a repeated change keeps newer changes from another phone, and restores a meal that was deleted there', async () => {
  const { store, control } = await startBackend('rosa');
  const id = `rosa-lunch-${getLocalDateFromDate(subDays(new Date(), 1))}`;
  const read = () => dispatchQuery(store.dispatch, getMeal.initiate(id, { forceRefetch: true }));
  const before = await read();
  const change = () => store.dispatch(changeSavedMeal({ before, after: { ...before, name: 'Leftovers' } }));
  await control({ fault: 'lost-answer', path: id, times: 1 });
  await expect(change()).rejects.toThrow();

  const elsewhere = new Meal({ ...(await read()), meal_type: 'Dinner' }).prepareToSubmit();
  await createStore().dispatch(updateMeal.initiate(elsewhere)).unwrap();
  await change();
  expect(await read()).toMatchObject({ name: 'Leftovers', meal_type: 'Dinner' });

  await store.dispatch(journalApi.endpoints.deleteMeal.initiate(before)).unwrap();
  await change();
  expect(await read()).toMatchObject({ name: 'Leftovers' });
});
