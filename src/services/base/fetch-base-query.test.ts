import { waitFor } from '@testing-library/react';
import { setTimeout as wait } from 'node:timers/promises';
import { startBackend } from 'test/backend';

import type { MealSubmission } from '~/domain/meal/meal-submission';
import { getCrashReports } from '~/platform/crash-reports/reports';
import { journalApi } from '~/services/journal/endpoints';
import { memberDirectoryEndpoints } from '~/services/member-directory/endpoints';
import { membershipEndpoints } from '~/services/membership/endpoints';
import { customRecipesApi } from '~/services/monolith/custom-recipes';
import { planningEndpoints } from '~/services/planning/endpoints';
import { rewardsEndpoints } from '~/services/rewards/endpoints';
import { setEmulateUser } from '~/store/slices/auth';
import { setTrafficRoutingAPI } from '~/store/slices/traffic-routing';

import { dispatchQuery } from './dispatch-endpoint';
import { clearServiceCaches } from './service-registry';

const { getMemberByUsername } = memberDirectoryEndpoints.endpoints;
const { getMembership } = membershipEndpoints.endpoints;
const { getRewardsSummary } = rewardsEndpoints.endpoints;

test('requests use the chosen traffic route and name the emulated member', async () => {
  const { store } = await startBackend('stella');
  const asked = jest.spyOn(globalThis, 'fetch');
  store.dispatch(setTrafficRoutingAPI('api_kiv_com'));
  store.dispatch(setEmulateUser('rosa'));
  const { details } = await dispatchQuery(store.dispatch, getMemberByUsername.initiate());
  expect(details.username).toBe('rosa');
  const { pathname, searchParams } = new URL((asked.mock.calls[0]![0] as Request).url);
  expect(pathname).toBe('/unified/member-directory/public/members/me');
  expect(searchParams.get('for_username')).toBe('rosa');
});

test('a refused token is renewed once for several requests, without an error report', async () => {
  const { store, control } = await startBackend('rosa');
  const ask = () =>
    dispatchQuery(store.dispatch, getRewardsSummary.initiate({ timeZone: 'UTC' }, { forceRefetch: true }));
  const asked = jest.spyOn(globalThis, 'fetch');
  const renewals = () => asked.mock.calls.filter(([input]) => String(input).includes('securetoken')).length;
  const before = getCrashReports().length;
  await control({ fault: '401', path: '/public/', times: 3 });
  await Promise.all([
    ask(),
    dispatchQuery(store.dispatch, getMemberByUsername.initiate()),
    dispatchQuery(store.dispatch, getMembership.initiate()),
  ]);
  expect(renewals()).toBe(1);
  expect(getCrashReports()).toHaveLength(before);

  await control({ fault: '401', path: 'rewards' });
  await expect(ask()).rejects.toMatchObject({ status: 401 });
  expect(renewals()).toBe(2);
});

test('`null` in place of a record is a failure, unless the endpoint allows it', async () => {
  const { store } = await startBackend('rosa');
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('null'));
  const { getLatestNonEmptyPlan } = planningEndpoints.endpoints;
  await expect(store.dispatch(getMembership.initiate()).unwrap()).rejects.toMatchObject({
    status: 'CUSTOM_ERROR',
  });
  expect(await store.dispatch(getLatestNonEmptyPlan.initiate()).unwrap()).toBeNull();
});

test('a request without a response times out, and doesn’t delay reloading after a change', async () => {
  const { store } = await startBackend('frank');
  const { fetch } = globalThis;
  const neverAnswer = ({ signal }: Request) =>
    new Promise<Response>((_, reject) => signal.addEventListener('abort', () => reject(signal.reason)));
  globalThis.fetch = (input, init) =>
    (input as Request).url.includes('character') ? neverAnswer(input as Request) : fetch(input, init);
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'setImmediate', 'nextTick'] });
  const { getCharacterProgress, purchaseLevel } = rewardsEndpoints.endpoints;
  const unanswered = store.dispatch(getCharacterProgress.initiate());

  const here = { timeZone: 'UTC' };
  const level = () => getRewardsSummary.select(here)(store.getState()).data?.levelDetails.currentLevel;
  await store.dispatch(getRewardsSummary.initiate(here));
  await store.dispatch(purchaseLevel.initiate({ ...here, productId: 'level-2' }));
  await jest.advanceTimersByTimeAsync(1000);
  expect(level()).toBe(2);
  await jest.advanceTimersByTimeAsync(50_000);
  jest.useRealTimers();
  expect(await unanswered).toMatchObject({ error: { status: 'TIMEOUT_ERROR' } });
});

test('a recipe that is still being saved stays in the list while another one reloads it', async () => {
  const { store } = await startBackend('rosa');
  const { listAllCustomRecipes, addFavouriteRecipe } = customRecipesApi.endpoints;
  await store.dispatch(listAllCustomRecipes.initiate());
  const { fetch } = globalThis;
  const { promise: isStewSaved, resolve: saveStew } = Promise.withResolvers<void>();
  globalThis.fetch = async (input, init) => {
    if ((await (input as Request).clone().text()).includes('stew')) await isStewSaved;
    return fetch(input, init);
  };
  const save = (name: string) =>
    store.dispatch(addFavouriteRecipe.initiate({ id: name, name, number_of_servings: 1, servings: [] }));
  const listed = () =>
    listAllCustomRecipes
      .select()(store.getState())
      .data?.map(({ id }) => id)
      .sort();
  const saving = save('stew');
  const shown: unknown[] = [];
  store.subscribe(() => shown.push(listed()?.includes('stew')));
  await save('soup');
  await wait(200);
  saveStew();
  await saving;
  await waitFor(() => expect(listed()).toEqual(['soup', 'stew']));
  expect(shown).not.toContain(false);
});

test('clearing the caches doesn’t cancel a recipe that is being saved', async () => {
  const { store } = await startBackend('rosa');
  const { listAllCustomRecipes, addFavouriteRecipe } = customRecipesApi.endpoints;
  await store.dispatch(listAllCustomRecipes.initiate());
  const soup = { id: 'soup', name: 'Soup', number_of_servings: 1, servings: [] };
  const saving = store.dispatch(addFavouriteRecipe.initiate(soup));
  await store.dispatch(clearServiceCaches());
  expect(await saving).toMatchObject({ data: { id: 'soup' } });
  expect(listAllCustomRecipes.select()(store.getState()).data).toBeUndefined();
});

test('reports contain no passwords and no signed addresses', async () => {
  const { store, control } = await startBackend('frank');
  await control({ fault: '500', path: 'meals' });
  const meal = { id: 'm', photo: { url: 'http://kiv.test/eyJhbGc.eyJzdWI.c2ln' }, password: 'hunter2' };
  await store.dispatch(journalApi.endpoints.submitMeal.initiate(meal as unknown as MealSubmission));
  const report = getCrashReports().at(-1);
  expect(report?.extra?.requestBody).toContain('"id":"m"');
  expect(JSON.stringify(report)).not.toMatch(/eyJ|hunter2/);
});

test('a failed request throws RTKQFetchError, and is reported once unless it was expected or offline', async () => {
  const { store, control } = await startBackend('frank');
  const ask = () => dispatchQuery(store.dispatch, getRewardsSummary.initiate({ timeZone: 'UTC' }));
  const reports = () => getCrashReports().filter(({ title }) => title === 'API Error').length;
  const before = reports();
  await control({ fault: '403', path: 'rewards', times: 1 });
  await expect(ask()).rejects.toMatchObject({ name: 'RTKQFetchError', status: 403 });
  expect(reports()).toBe(before + 1);
  await control({ fault: 'offline', path: 'rewards', times: 1 });
  await expect(ask()).rejects.toMatchObject({ name: 'RTKQFetchError', status: 'FETCH_ERROR' });
  const unsaved = dispatchQuery(store.dispatch, journalApi.endpoints.getMeal.initiate('unsaved'));
  await expect(unsaved).rejects.toMatchObject({ status: 404 });
  expect(reports()).toBe(before + 1);
});
