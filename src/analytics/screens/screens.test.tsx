import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { configureStore } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react';
import { useState } from 'react';

import { clearVendorCalls, getVendorCalls } from '~/platform/vendor-calls';
import { screenSessionSlice } from '~/store/slices/screen-session';

import { analyticsService } from '../classic/analytics-service';
import { freemiumAnalyticsService } from '../freemium/freemium-analytics-service';
import { useTrackFreemiumAppScreenView } from '../freemium/use-track-screen-view';
import { getAdditionalViewScreenEventProperties } from './additional-properties';
import { getCurrentRouteName, isCurrentScreenATab, isFreemiumAppScreen } from './routes';
import { closeScreen, viewScreen } from './screen-session';

const trackedBy = (project: 'classic' | 'freemium') =>
  getVendorCalls(`product-analytics-${project}`)
    .filter((call) => call.operation === 'track')
    .map(({ details }) => ({ event: details.name, ...(details.properties as object) }));

beforeAll(() => Promise.all([analyticsService.setup(), freemiumAnalyticsService.setup()]));
beforeEach(clearVendorCalls);

it('finds the active route of the innermost navigator', () => {
  const state = {
    index: 1,
    routes: [
      { name: 'Login' },
      { name: 'HomeTabs', state: { index: 0, routes: [{ name: 'JournalScreen' }, { name: 'Home' }] } },
    ],
  };
  expect(getCurrentRouteName(state)).toBe('JournalScreen');
  expect(isCurrentScreenATab(state)).toBe(true);
  expect(isCurrentScreenATab(undefined)).toBe(false);
  expect(['JournalScreen', 'Home', 'UGCCamera'].map(isFreemiumAppScreen)).toEqual([false, true, true]);
});

it.each([
  [
    'FoodBrowse',
    { category: { search_name: 'gut_boosters' }, type: 'foods' },
    { category: 'gut_boosters', entity: 'foods' },
  ],
  ['PlanAddRecipe', { planCategory: 'lunch' }, { plan_category: 'lunch' }],
  ['UpdatedCustomRecipeEdit', undefined, { recipeOrigin: 'other' }],
  ['FoodDetails', { type: 'foods' }, {}],
])('adds the right properties to a view of %s', (name, params, properties) => {
  expect(getAdditionalViewScreenEventProperties({ name, params })).toEqual(properties);
});

it('each view of a Classic screen starts a new session, and only the food search reports when it closes', async () => {
  const { dispatch, getState } = configureStore({
    reducer: { screenSession: screenSessionSlice.reducer },
  });
  await dispatch(viewScreen());
  await dispatch(closeScreen());
  expect(trackedBy('classic')).toEqual([]);

  await dispatch(
    viewScreen({ screen: 'JournalScreen', origin: '', additionalProperties: { entity: 'foods' } }),
  );
  const { sessionId } = getState().screenSession;
  await dispatch(viewScreen());
  await dispatch(closeScreen());
  await dispatch(viewScreen({ screen: 'FoodSearchScreen', origin: 'JournalScreen' }));
  await dispatch(closeScreen());

  const [first, again, ...search] = trackedBy('classic');
  expect(first).toMatchObject({ event: 'view-screen', name: 'JournalScreen', entity: 'foods', sessionId });
  expect(first).not.toHaveProperty('origin');
  expect(again).toMatchObject({ event: 'view-screen', name: 'JournalScreen' });
  expect(again).not.toMatchObject({ sessionId });
  expect(search).toMatchObject([
    { event: 'view-screen', name: 'FoodSearchScreen', origin: 'JournalScreen' },
    { event: 'close-screen', name: 'FoodSearchScreen' },
  ]);
  expect(getVendorCalls('usage-metrics')).toHaveLength(3);
});

it('a Freemium screen reports a single view, once its data has loaded', async () => {
  const Stack = createStackNavigator<{ Home: undefined; Capture: undefined }>();
  const navigation = createNavigationContainerRef<{ Home: undefined; Capture: undefined }>();
  let finishLoading = () => {};

  function Home() {
    const [isLoading, setIsLoading] = useState(true);
    finishLoading = () => setIsLoading(false);
    useTrackFreemiumAppScreenView('Home', { meals: isLoading ? 0 : 2 }, isLoading);
    return null;
  }

  await act(async () => {
    render(
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Home" component={Home} />
          <Stack.Screen name="Capture">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
    );
  });
  expect(trackedBy('freemium')).toEqual([]);

  await act(async () => finishLoading());
  await act(async () => navigation.navigate('Capture'));
  await act(async () => navigation.goBack());
  expect(trackedBy('freemium')).toMatchObject([{ event: 'Home_Screen_Viewed', name: 'Home', meals: 2 }]);
});
