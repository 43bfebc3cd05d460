import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactNode } from 'react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { Unit } from '~/domain/meal/unit';
import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { journalApi } from '~/services/journal/endpoints';
import { rewardsEndpoints } from '~/services/rewards/endpoints';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import {
  addServings,
  createMealFromBarcodeResponse,
  initMealFromPartialDish,
  removeServing,
  selectMealLoggingMeal,
  updateMealName,
} from '~/store/slices/core-loop-meal-logging';
import { selectUnansweredMeals } from '~/store/slices/outbox';
import { navigationRef } from '~/utils/navigation';

import { ConfirmScreen } from './ConfirmScreen';

// Renders only the content of a row: these tests don't swipe.
jest.mock('react-native-gesture-handler/ReanimatedSwipeable', () => ({
  __esModule: true,
  default: ({ children }: { children: ReactNode }) => children,
}));

/** Shows the screen only to a signed-in member, as the app does. */
const MembersConfirmScreen = () => (useFirebaseAuthContext().username ? <ConfirmScreen /> : null);

const porridge = {
  id: 'oats',
  food: { id: 'porridge-with-milk', name: 'Porridge' },
  quantity: '200',
  unit: Unit.grams,
};

test('logging a meal again updates it, and requests its reward only if there is none yet', async () => {
  const { store, control } = await startBackend('fiona');
  const photoUrl = 'https://photos.test/porridge.jpg';
  store.dispatch(initMealFromPartialDish({ photoId: 'photo', photoUrl, mealType: 'Breakfast' }));
  store.dispatch(addServings({ servings: [porridge] }));
  await openScreen({ store, name: 'Confirm', screen: MembersConfirmScreen, leadsTo: ['RewardsBreakdown'] });

  const logAs = async (name: string) => {
    await act(async () => store.dispatch(updateMealName(name)));
    await userEvent.click(await screen.findByText('Log meal'));
    await userEvent.click(await screen.findByText('RewardsBreakdown'));
    const params = navigationRef.getCurrentRoute()?.params;
    await act(async () => navigationRef.goBack());
    return params;
  };
  await control({ fault: 'offline', path: '/rewards/meal', times: 2 });
  expect(await logAs('Porridge')).toMatchObject({ hasReward: false });
  await control({ fault: 'offline', path: '/rewards/meal', times: 1 });
  expect(await logAs('Oats')).toMatchObject({ hasReward: true });

  const summaryHere = { timeZone: 'UTC' };
  const { getRewardsSummary } = rewardsEndpoints.endpoints;
  const { totalPlantsThisWeek: plants } = await store
    .dispatch(getRewardsSummary.initiate(summaryHere))
    .unwrap();
  await act(async () =>
    store.dispatch(
      addServings({ servings: [{ ...porridge, id: 'kale', food: { id: 'kale', name: 'Kale' } }] }),
    ),
  );
  // The photo's address is passed on without the member's token.
  expect(await logAs('Warm oats')).toEqual({
    hasReward: false,
    mealImageSource: expect.stringMatching(/photo$/),
    mealScore: expect.any(Number),
  });

  const summary = () => getRewardsSummary.select(summaryHere)(store.getState()).data;
  await waitFor(() => expect(summary()?.totalPlantsThisWeek).toBe(plants + 1));

  const meals = await dispatchQuery(
    store.dispatch,
    journalApi.endpoints.getMealsForDate.initiate(new Date()),
  );
  expect(meals.map(({ name }) => name)).toEqual(['Warm oats']);
});

/**
 * Holds back all requests whose path ends with `ending`. Returns a function that waits for the request with
 * an index (from 0), and returns its body and `letThrough`, which sends it.
 */
function holdRequests(ending: string) {
  const held: { body: unknown; letThrough: () => void }[] = [];
  const answer = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    if (new URL(request.url).pathname.endsWith(ending)) {
      const body: unknown = await request.clone().json();
      await new Promise<void>((letThrough) => held.push({ body, letThrough }));
    }
    return answer(request);
  };
  return async (index: number) => {
    await waitFor(() => expect(held[index]).toBeDefined());
    return held[index]!;
  };
}

test('a reward that arrives after the next meal has begun isn’t shown, and isn’t taken for the next meal’s', async () => {
  const { store, control } = await startBackend('fiona');
  const begin = (mealType: 'Breakfast' | 'Lunch') => {
    store.dispatch(initMealFromPartialDish({ photoId: mealType, photoUrl: `${mealType}.jpg`, mealType }));
    store.dispatch(addServings({ servings: [porridge] }));
  };
  begin('Breakfast');
  await openScreen({ store, name: 'Confirm', screen: MembersConfirmScreen, leadsTo: ['RewardsBreakdown'] });
  const saving = holdRequests('/v3/meals/');
  const rewarding = holdRequests('/rewards/meal');

  await userEvent.click(await screen.findByText('Log meal'));
  const breakfast = await saving(0);
  await act(async () => begin('Lunch'));
  breakfast.letThrough();
  const breakfastReward = await rewarding(0);
  expect(breakfastReward.body).toMatchObject({ meal: { dishes: [{ servings: [{ quantity: 200 }] }] } });

  await userEvent.click(await screen.findByText('Log meal'));
  (await saving(1)).letThrough();
  const lunchReward = await rewarding(1);
  breakfastReward.letThrough();
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(screen.queryByText('RewardsBreakdown')).toBeNull();

  await control({ fault: 'offline', path: '/rewards/meal' });
  lunchReward.letThrough();
  await screen.findByText('RewardsBreakdown');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ hasReward: false });
  expect(store.getState().coreLoop.reward).toBeUndefined();
});

test('a meal that is logged right after a change shows its new score on the rewards screen', async () => {
  const { store } = await startBackend('fiona');
  store.dispatch(initMealFromPartialDish({ photoId: 'photo', photoUrl: 'photo.jpg', mealType: 'Snack' }));
  store.dispatch(addServings({ servings: [porridge] }));
  await openScreen({ store, name: 'Confirm', screen: MembersConfirmScreen, leadsTo: ['RewardsBreakdown'] });
  await screen.findAllByLabelText(/score of \d/);

  holdRequests('/score-meals');
  const chocolate = { ...porridge, id: 'sweet', food: { id: 'milk-chocolate', name: 'Milk chocolate' } };
  await act(async () => store.dispatch(addServings({ servings: [chocolate] })));
  await userEvent.click(await screen.findByText('Log meal'));
  await screen.findByText('RewardsBreakdown');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ mealScore: 28 });
});

test('a drink without nutrition data isn’t shown with 0 calories', async () => {
  const { store } = await startBackend('fiona');
  store.dispatch(initMealFromPartialDish({ photoId: 'photo', photoUrl: 'photo.jpg', mealType: 'Snack' }));
  const cordial = { id: 'elderflower-cordial', name: 'Elderflower cordial' };
  store.dispatch(addServings({ servings: [{ ...porridge, food: cordial }] }));
  await openScreen({ store, name: 'Confirm', screen: MembersConfirmScreen });
  expect(await screen.findAllByText('-')).toHaveLength(4);
  screen.getByText('–');
});

test('without ingredients, only a photographed meal can be recognised again', async () => {
  const { store } = await startBackend('fiona');
  store.dispatch(createMealFromBarcodeResponse({ food: porridge.food, mealType: 'Snack' }));
  await openScreen({ store, name: 'Confirm', screen: MembersConfirmScreen });
  await screen.findByText('Log meal');
  const servingId = selectMealLoggingMeal(store.getState())!.dishes![0]!.servings[0]!.id;
  await act(async () => store.dispatch(removeServing({ servingId })));
  screen.getByText('Add ingredient');
  expect(screen.queryByText('Try again')).toBeNull();

  await act(async () => {
    store.dispatch(initMealFromPartialDish({ photoId: 'photo', photoUrl: 'photo.jpg', mealType: 'Snack' }));
  });
  screen.getByText('Try again');
});

test('a meal that couldn’t be saved is kept for the next start of the app, until the member leaves the screen', async () => {
  const { store, control } = await startBackend('fiona');
  store.dispatch(initMealFromPartialDish({ photoId: 'photo', photoUrl: 'photo.jpg', mealType: 'Snack' }));
  store.dispatch(addServings({ servings: [porridge] }));
  await openScreen({ store, name: 'Confirm', screen: MembersConfirmScreen, leadsTo: ['RewardsBreakdown'] });
  await control({ fault: 'offline', path: 'POST *meals' });
  await userEvent.click(await screen.findByText('Log meal'));
  await waitFor(() => expect(store.getState().notifications.notification).not.toBeNull());
  const kept = () => selectUnansweredMeals(store.getState()).map(({ meal_type }) => meal_type);
  expect(kept()).toEqual(['Snack']);
  await act(async () => navigationRef.reset({ index: 0, routes: [{ name: 'RewardsBreakdown' }] }));
  expect(kept()).toEqual([]);
});
