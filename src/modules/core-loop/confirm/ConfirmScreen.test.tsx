import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactNode } from 'react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { Unit } from '~/domain/meal/unit';
import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { journalApi } from '~/services/journal/endpoints';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import {
  addServings,
  initMealFromPartialDish,
  resetMealLogging,
  updateMealName,
} from '~/store/slices/core-loop-meal-logging';
import { navigationRef } from '~/utils/navigation';

import { ConfirmScreen } from './ConfirmScreen';

// Swipes are tried in the browser.
jest.mock('react-native-gesture-handler/ReanimatedSwipeable', () => ({
  __esModule: true,
  default: ({ children }: { children: ReactNode }) => children,
}));

/** In the app, too, it opens to nobody else. */
const MembersConfirmScreen = () => (useFirebaseAuthContext().username ? <ConfirmScreen /> : null);

const porridge = {
  id: 'oats',
  food: { id: 'porridge-with-milk', name: 'Porridge' },
  quantity: '200',
  unit: Unit.grams,
};

test('a meal logged again is changed, and rewarded until it was', async () => {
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
  await control({ fault: 'offline', path: '/rewards/meal', times: 1 });
  expect(await logAs('Porridge')).toMatchObject({ hasReward: false });
  expect(await logAs('Oats')).toMatchObject({ hasReward: true });
  // The token stays with whoever fetches the photo.
  expect(await logAs('Warm oats')).toEqual({
    hasReward: false,
    mealImageSource: expect.stringMatching(/photo$/),
    mealScore: expect.any(Number),
  });

  const meals = await dispatchQuery(
    store.dispatch,
    journalApi.endpoints.getMealsForDate.initiate(new Date()),
  );
  expect(meals.map(({ name }) => name)).toEqual(['Warm oats']);
});

test('a meal whose screen is left while it is saved is rewarded all the same', async () => {
  const { store } = await startBackend('fiona');
  const photoUrl = 'https://photos.test/porridge.jpg';
  store.dispatch(initMealFromPartialDish({ photoId: 'photo', photoUrl, mealType: 'Breakfast' }));
  store.dispatch(addServings({ servings: [porridge] }));
  await openScreen({ store, name: 'Confirm', screen: MembersConfirmScreen, leadsTo: ['RewardsBreakdown'] });

  const answer = globalThis.fetch;
  globalThis.fetch = (input, init) => {
    const request = new Request(input, init);
    if (request.url.endsWith('/v3/meals/')) store.dispatch(resetMealLogging());
    return answer(request);
  };
  await userEvent.click(await screen.findByText('Log meal'));
  await screen.findByText('RewardsBreakdown');
  expect(store.getState().coreLoop.reward).toBeDefined();
});
