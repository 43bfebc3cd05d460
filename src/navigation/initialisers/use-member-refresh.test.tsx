import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';
import { skipToTask } from 'test/skip-to-task';

import { Meal } from '~/domain/meal/meal';
import { clearCrashReports, getCrashReports } from '~/platform/crash-reports/reports';
import { companionTabEndpoints } from '~/services/companion-tab/endpoints';
import { journalApi } from '~/services/journal/endpoints';
import { customRecipesApi } from '~/services/monolith/custom-recipes';
import { favouritesApi } from '~/services/monolith/favourite-foods';
import { programsEndpoints } from '~/services/programs/endpoints';
import { reloadProfile } from '~/shared/member/member-thunks';
import { selectMetabolicResultsShippedAt } from '~/store/slices/auth-selectors';
import { FavFoodsSelectors } from '~/store/slices/favourites';
import { selectIsJournalViewingDateToday, updateViewingDate } from '~/store/slices/journal';
import { selectActiveTask } from '~/store/slices/program';
import { createStore } from '~/store/store';

import { useMemberRefresh } from './use-member-refresh';

const HOUR_MS = 3_600_000;

afterEach(() => jest.restoreAllMocks());

/** Returns a function that puts the app into the background for some hours, and then brings it back. */
function openApp(store: ReturnType<typeof createStore>) {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  renderHook(useMemberRefresh, { wrapper });
  const [, change] = listen.mock.calls[0]!;
  return async (hours: number) => {
    jest.useFakeTimers({ now: Date.now() - hours * HOUR_MS });
    change('background');
    jest.useRealTimers();
    await act(async () => change('active'));
  };
}

test("members who return to the app see newer results, and after two hours today's diary", async () => {
  const { store, control } = await startBackend('rosa');
  await store.dispatch(reloadProfile());
  store.dispatch(updateViewingDate(new Date(2025, 0, 1)));
  const leaveFor = openApp(store);

  await leaveFor(1.9);
  await waitFor(() => expect(selectMetabolicResultsShippedAt(store.getState())).toBeTruthy());
  expect(selectIsJournalViewingDateToday(store.getState())).toBe(false);

  clearCrashReports();
  await control({ fault: '500', path: '/results/me' });
  await leaveFor(2);
  await waitFor(() => expect(selectIsJournalViewingDateToday(store.getState())).toBe(true));
  await waitFor(() => expect(getCrashReports().map(({ title }) => title)).toContain('Testing history error'));
});

test('members who return to the app see what they have logged on another phone', async () => {
  const { store } = await startBackend('rosa');
  await store.dispatch(reloadProfile());
  const { getMealsForDate, submitMeal } = journalApi.endpoints;
  // Keeps a subscription to today's meals, as the home tab does.
  const today = new Date();
  await store.dispatch(getMealsForDate.initiate(today));
  const { getUserProgram } = programsEndpoints.endpoints;
  const program = await store.dispatch(getUserProgram.initiate({ id: 'rosa-program' })).unwrap();
  await skipToTask(store.dispatch, program, 'foundations-1-log');
  const leaveFor = openApp(store);

  const start = { start_at: today.toISOString(), start_at_tz: 'UTC' };
  const snack = new Meal({ id: 'elsewhere', meal_type: 'Snack', ...start, dishes: [] }).prepareToSubmit();
  await createStore().dispatch(submitMeal.initiate(snack)).unwrap();
  await leaveFor(0.1);
  const ids = () =>
    getMealsForDate
      .select(today)(store.getState())
      .data?.map(({ id }) => id);
  await waitFor(() => expect(ids()).toContain('elsewhere'));
  await waitFor(() => expect(selectActiveTask(store.getState())).toMatchObject({ progress: { current: 1 } }));
});

test('members who return to the home tab see the cards, programmes and favourites that they changed on another phone', async () => {
  const { store } = await startBackend('hanna');
  await store.dispatch(reloadProfile());
  const { addFavouriteRecipe, listAllCustomRecipes } = customRecipesApi.endpoints;
  const { getUserPrograms, enrollUserToSpecificProgramVersion: enrol } = programsEndpoints.endpoints;
  const { getTab, hideIfExists } = companionTabEndpoints.endpoints;
  const asked = { v: 'V10', 'X-Feature-Flags': '{}' };
  await Promise.all([
    store.dispatch(getTab.initiate(asked)),
    store.dispatch(getUserPrograms.initiate({})),
    store.dispatch(listAllCustomRecipes.initiate()),
  ]);
  const shown = () => {
    const state = store.getState();
    return {
      isInvited: getTab
        .select(asked)(state)
        .data?.components.some(({ name }) => name === 'REFER_FRIENDS'),
      programs: getUserPrograms
        .select({})(state)
        .data?.map(({ program }) => program.internal_id),
      recipes: listAllCustomRecipes
        .select()(state)
        .data?.map(({ id }) => id),
      foods: FavFoodsSelectors.selectIds(state),
    };
  };
  expect(shown()).toEqual({ isInvited: true, programs: [], recipes: [], foods: [] });
  const leaveFor = openApp(store);

  const { dispatch } = createStore();
  const hidden = { component_name: 'REFER_FRIENDS', v: 'V10' };
  await dispatch(hideIfExists.initiate({ publicHiddenComponentCreateRequest: hidden, ...asked })).unwrap();
  await dispatch(enrol.initiate({ internalId: 'kiv_happy_gut' })).unwrap();
  const soup = { id: 'soup', name: 'Soup', number_of_servings: 1, servings: [] };
  await dispatch(addFavouriteRecipe.initiate(soup)).unwrap();
  await dispatch(favouritesApi.endpoints.setFavouriteFoodById.initiate('kale')).unwrap();
  await leaveFor(0.1);
  const there = { isInvited: false, programs: ['kiv_happy_gut'], recipes: ['soup'], foods: ['kale'] };
  await waitFor(() => expect(shown()).toEqual(there));
});

test('returning to the app before the profile has loaded changes nothing', async () => {
  const { store, control } = await startBackend('rosa');
  store.dispatch(updateViewingDate(new Date(2025, 0, 1)));
  const asked = jest.spyOn(globalThis, 'fetch');
  await control({ fault: '500', path: '/users/me' });
  await openApp(store)(0.1);
  expect(selectIsJournalViewingDateToday(store.getState())).toBe(false);
  expect(asked).not.toHaveBeenCalled();
});
