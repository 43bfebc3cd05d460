import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { subDays } from 'date-fns';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { Meal } from '~/domain/meal/meal';
import { journalApi } from '~/services/journal/endpoints';
import { learningJourneyEndpoints } from '~/services/learning-journey/endpoints';
import { rewardsEndpoints } from '~/services/rewards/endpoints';
import { createStore } from '~/store/store';
import { getLocalDateFromDate } from '~/utils/dates';
import { navigationRef } from '~/utils/navigation';
import { stateRestored } from '~/utils/state-restored';
import { getTimeZone } from '~/utils/time-zone';

import { HomeScreen } from '../screens';

const askForSummary = rewardsEndpoints.endpoints.getRewardsSummary.initiate({ timeZone: getTimeZone() });

test('a level is bought only once even if the response is lost, and the home screen shows the new numbers', async () => {
  const track = jest.spyOn(freemiumAnalyticsService, 'track');
  const { store, control } = await startBackend('frank');
  const { wallet } = await store.dispatch(askForSummary).unwrap();
  await openScreen({ store, name: 'Home', screen: HomeScreen, leadsTo: ['LevelUp'] });
  await screen.findByLabelText('Mindful eating streak: 12.');
  await control({ fault: 'lost-answer', path: 'purchase/level', times: 1 });
  const ask = jest.spyOn(globalThis, 'fetch');
  await userEvent.click(screen.getByText('Level up for 50 beans'));

  await screen.findByText('LevelUp');
  expect(ask.mock.calls.filter(([request]) => (request as Request).url.includes('purchase'))).toHaveLength(1);
  expect(store.getState().coreLoop.levelPurchased).toEqual({
    balanceBeforePurchase: wallet.BEAN,
    balanceAfterPurchase: wallet.BEAN - 50,
    previousLevel: 1,
    currentLevel: 2,
    newBenefits: ['FIBRE'],
  });
  await screen.findByLabelText(`Total beans ${wallet.BEAN - 50}.`);
  expect(screen.getByText('Level:').parentElement?.textContent).toBe('Level:2');
  expect(track.mock.calls.flat()).toEqual(
    expect.arrayContaining([
      expect.objectContaining({ event_name: 'Homepage_Viewed', initial_avatar_state: 'unknown' }),
      { event_name: 'Homepage_Component_Viewed', component_name: 'Level up' },
    ]),
  );
});

test('a slow level purchase doesn’t take the member away from the camera', async () => {
  const { store } = await startBackend('frank');
  await openScreen({ store, name: 'Home', screen: HomeScreen, leadsTo: ['Capture', 'LevelUp'] });
  const { fetch } = globalThis;
  globalThis.fetch = async (input) => {
    const answer = await fetch(input);
    if ((input as Request).url.includes('/purchase/level')) act(() => navigationRef.navigate('Capture'));
    return answer;
  };
  await userEvent.click(await screen.findByText('Level up for 50 beans'));
  await screen.findByText('Capture');
  await waitFor(() => expect(store.getState().coreLoop.currentLevel).toBe(2));
  expect(navigationRef.getCurrentRoute()?.name).toBe('Capture');
});

test('numbers that couldn’t be loaded aren’t shown as 0', async () => {
  const { store, control } = await startBackend('frank');
  await control({ fault: '500', path: 'rewards' });
  await openScreen({ store, name: 'Home', screen: HomeScreen });
  await screen.findByText('This didn’t load');
  expect(screen.queryByText(/^\d+$/)).toBeNull();
});

test('without a connection, the last numbers stay, except those of a past day', async () => {
  const { store: before, control } = await startBackend('frank');
  const { wallet } = await before.dispatch(askForSummary).unwrap();
  const { queries, provided } = before.getState().rewardsServiceApi;
  const yesterday = subDays(new Date(), 1).getTime();
  const saved = Object.entries(queries).map(([key, query]) => {
    const data = { ...(query?.data as object), totalMealsToday: 3 };
    return [key, { ...query, data, fulfilledTimeStamp: yesterday }];
  });

  const store = createStore();
  store.dispatch(stateRestored({ rewardsServiceApi: { queries: Object.fromEntries(saved), provided } }));
  await control({ fault: 'offline', path: 'rewards' });
  await openScreen({ store, name: 'Home', screen: HomeScreen });
  await screen.findByText('Not up to date');
  screen.getByLabelText(`Total beans ${wallet.BEAN}.`);
  screen.getByLabelText('Meals today: 0.');
  expect(screen.queryByText('Level up for 50 beans')).toBeNull();

  await control({ fault: 'none' });
  await userEvent.click(screen.getByText('Try again'));
  await screen.findByText('Level up for 50 beans');
  expect(screen.queryByText('Not up to date')).toBeNull();
});

test('a new summary also updates the plants and balances that have changed on another phone', async () => {
  const { store } = await startBackend('frank');
  const { getAccountByCurrency, getPlantDiversity, getRewardsSummary } = rewardsEndpoints.endpoints;
  const today = getLocalDateFromDate(new Date());
  const plantsToday = { timeZone: getTimeZone(), fromDate: today, toDate: today };
  await store.dispatch(askForSummary);
  await store.dispatch(getAccountByCurrency.initiate({ currency: 'AVOCADO' }));
  await store.dispatch(getPlantDiversity.initiate(plantsToday));
  const read = () => [
    getAccountByCurrency.select({ currency: 'AVOCADO' })(store.getState()).data?.balance,
    getPlantDiversity.select(plantsToday)(store.getState()).data?.totalPlants,
  ];
  expect(read()).toEqual([4, 0]);

  const { dispatch } = createStore();
  const now = { start_at: new Date().toISOString(), start_at_tz: getTimeZone() };
  const dish = { id: 'dish', servings: [{ id: 'serving', food: { id: 'figs', name: '' }, quantity: '100' }] };
  const snack = { id: 'snack', meal_type: 'Snack', ...now };
  const meal = new Meal({ ...snack, dishes: [dish] }).prepareToSubmit();
  await dispatch(journalApi.endpoints.submitMeal.initiate(meal));
  const { purchaseContent } = learningJourneyEndpoints.endpoints;
  await dispatch(purchaseContent.initiate({ contentLinkId: 'steady-energy' }));

  await store.dispatch(getRewardsSummary.initiate({ timeZone: getTimeZone() }, { forceRefetch: true }));
  await Promise.all(store.dispatch(rewardsEndpoints.util.getRunningQueriesThunk()));
  expect(read()).toEqual([1, 1]);
});
