import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { subDays } from 'date-fns';
import { setTimeout as wait } from 'node:timers/promises';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { Meal } from '~/domain/meal/meal';
import { kameleeonClient } from '~/platform/feature-flags';
import { repeatFailedQueries } from '~/services/base/repeat-failed-queries';
import { companionTabServiceApi } from '~/services/companion-tab/client';
import { journalApi } from '~/services/journal/endpoints';
import { getParticipantEvents } from '~/services/journal/participant-event-thunks';
import { mockedComponents } from '~/shared/companion/mocked-components';
import { reloadTestingHistory } from '~/shared/member/reload-testing-history';
import { reloadProfile } from '~/shared/member/member-thunks';
import { createSetMeal } from '~/shared/test-programme/set-meals/log-set-meal';
import { TimelineScheduler } from '~/shared/test-programme/timeline/TimelineScheduler';
import {
  selectDayScoreByDate,
  selectIsJournalViewingDateToday,
  updateViewingDate,
} from '~/store/slices/journal';
import {
  setSelectedSetMealBarcode,
  setSetMealQuantityEaten,
  setSetMealType,
  setTaskMeasurementTime,
} from '~/store/slices/task';
import { createStore } from '~/store/store';
import { navigationRef } from '~/utils/navigation';

import { CompanionComponentProvider, createVisibleComponents } from './list/component-context';
import { CompanionPodcasts } from './podcasts/CompanionPodcasts';
import { CompanionRecipesScreen } from './recipes/CompanionRecipesScreen';
import { CompanionScreen } from './screens';

/** Hides the errors that React logs when an error boundary catches them. */
const expectErrors = () => jest.spyOn(console, 'error').mockImplementation(() => undefined);

async function openTab(member: string, controls: Record<string, string> = {}) {
  const { store, control } = await startBackend(member);
  await control(controls);
  await store.dispatch(reloadProfile());
  await reloadTestingHistory(store.dispatch);
  await openScreen({
    store,
    name: 'HomeScreen',
    screen: CompanionScreen,
    leadsTo: ['JournalScreen', 'ModularResultsPlaybackOnboarding', 'ProgramOverview', 'Profile'],
  });
  return { store, control };
}

test('if the service of the home tab fails, the day’s card is shown, and stays while the request is repeated', async () => {
  const track = jest.spyOn(analyticsService, 'track');
  const { store, control } = await openTab('rosa', { fault: '500', path: '/companiontab-service' });
  const greeting = await screen.findByText(/^Good .*, Rosa!$/);
  expect(track).toHaveBeenCalledWith({ type: 'fallback-components-used' });
  await control({ fault: 'none' });
  await control({ fault: 'slow', path: '/companiontab-service' });
  await act(async () => {
    store.dispatch(repeatFailedQueries());
    // Waits until the list has rendered its new rows.
    await wait(200);
  });
  expect(greeting.isConnected).toBe(true);
});

test('the day’s card includes meals logged on another phone once the member returns to the tab', async () => {
  const { store } = await openTab('hanna');
  await screen.findByText('Log meals to track your day score');
  const breakfast = new Meal({
    meal_type: 'Breakfast',
    start_at: new Date().toISOString(),
    start_at_tz: 'UTC',
  });
  breakfast.insertDish({
    id: 'bowl',
    servings: [{ id: 'kale', food: { id: 'kale', name: 'Kale' }, quantity: 200 }],
  });
  const logging = journalApi.endpoints.submitMeal.initiate(breakfast.prepareToSubmit());
  await createStore().dispatch(logging).unwrap();

  act(() => navigationRef.navigate('Profile'));
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 61_000);
  act(() => navigationRef.goBack());
  await screen.findByText('1 meal logged');
  await waitFor(() => expect(selectDayScoreByDate(store.getState(), new Date())).toBeGreaterThan(50));
});

test('the day’s card opens today’s diary, even if the member last viewed another day', async () => {
  const { store } = await openTab('rosa');
  act(() => void store.dispatch(updateViewingDate(subDays(new Date(), 2))));
  await userEvent.click(await screen.findByRole('button', { name: 'Open the diary' }));
  expect(navigationRef.getCurrentRoute()?.name).toBe('JournalScreen');
  expect(selectIsJournalViewingDateToday(store.getState())).toBe(true);
});

test('adding a meal from the home tab during a fast opens the fasting warning', async () => {
  const { store } = await openTab('tessa');
  const { dispatch } = store;
  dispatch(setSetMealType('Breakfast'));
  dispatch(setSelectedSetMealBarcode('MEAL-66'));
  dispatch(setSetMealQuantityEaten(1));
  dispatch(setTaskMeasurementTime(new Date().toISOString()));
  await act(() => dispatch(createSetMeal()).unwrap());
  await screen.findByText(/^Fast until/);
  await userEvent.click(screen.getByRole('button', { name: 'Add meal' }));
  expect(navigationRef.getCurrentRoute()?.name).toBe('JournalScreen');
  expect(store.getState().journal.fastingWarningModalTime).toBeTruthy();
});

test('if one card fails, the others are still shown', async () => {
  expectErrors();
  await openTab('rosa', { home_cards: 'ERROR,PLENTA_BANNER,KIV_PODCASTS' });
  await screen.findByText('Support your gut');
  await screen.findByText('Learn from the experts');
  await waitFor(() => expect(screen.queryByText('ERROR')).toBeNull());
});

test('a rail shows the data that came with it, even if the service can’t be reached', async () => {
  const { store, control } = await startBackend('rosa');
  await control({ fault: 'offline', path: '/companiontab-service' });
  const podcasts = mockedComponents.find(({ name }) => name === 'KIV_PODCASTS')!;
  const Card = () => (
    <CompanionComponentProvider
      companionComponent={podcasts}
      index={0}
      type="rail"
      visibleComponents={createVisibleComponents()}
    >
      <CompanionPodcasts />
    </CompanionComponentProvider>
  );
  await openScreen({ store, name: 'HomeTabs', screen: Card });
  await screen.findByText('Learn from the experts');
});

test('the screen with all recipes of a rail doesn’t change when the home tab is reloaded', async () => {
  const { store, control } = await startBackend('rosa');
  const bring = (variant: string) => control({ home_cards: `PERSONALISED_RECIPES:${variant}` });
  await bring('UPF');
  const params = { title: 'Low UPF recipes', recipeType: 'upf', componentName: 'PERSONALISED_RECIPES' };
  await openScreen({ store, name: 'CompanionRecipes', screen: CompanionRecipesScreen, params });
  await screen.findAllByText(/ mins$/);
  const before = document.body.textContent;

  await bring('FIBRE');
  await act(async () => {
    store.dispatch(companionTabServiceApi.util.invalidateTags(['companion-components']));
    await wait(500);
  });
  expect(document.body.textContent).toBe(before);
});

test('a survey that is due replaces the referral banner until it is answered', async () => {
  await openTab('rosa', { home_cards: 'REFER_FRIENDS', member: 'rosa', study_day: '9' });
  await userEvent.click(await screen.findByText('How are you finding KIV so far?'));
  await userEvent.click(await screen.findByRole('radio', { name: '9' }));
  await userEvent.click(screen.getByRole('button', { name: 'Submit' }));
  await screen.findByText('Share discount');
});

test('cards without tasks, or with programmes that can’t be loaded, are left out', async () => {
  const home_cards =
    'TASK,GUT_HEALTH_PROGRAM_NOT_STARTED_V2,KIV_FOUNDATIONS_PROGRAM_NOT_STARTED,PLENTA_BANNER';
  await openTab('rosa', { home_cards, fault: '500', path: 'program-service' });
  await screen.findByText('Support your gut');
  await waitFor(() => expect(screen.queryByTestId(/PROGRAM|TASK/)).toBeNull());
});

test('if the tasks of a retest can’t be loaded, the card says so', async () => {
  const { store, control } = await startBackend('erika');
  await store.dispatch(reloadProfile());
  await store.dispatch(getParticipantEvents());
  await control({ home_cards: 'TASK,PLENTA_BANNER', fault: '500', path: '/config/me/latest' });
  const Tab = () => (
    <>
      <TimelineScheduler />
      <CompanionScreen />
    </>
  );
  await openScreen({ store, name: 'HomeScreen', screen: Tab });
  const missing = await screen.findByText('Not up to date');
  await control({ fault: 'none' });
  await userEvent.click(screen.getByRole('button', { name: 'Try again' }));
  await screen.findByText(/Do your blood test/);
  expect(missing.isConnected).toBe(false);
});

test.each([
  ['METABOLIC_RESULTS_READY', 'ModularResultsPlaybackOnboarding', { resultsType: 'metabolic' }],
  ['RESULTS_READY', 'ModularResultsPlaybackOnboarding', { resultsType: 'all-results' }],
  ['RESULTS_READY,PLENTA_BANNER', 'Profile', undefined],
])('with %s on the tab, the profile button opens %s', async (home_cards, name, params) => {
  await openTab('rosa', { home_cards });
  await screen.findByText('View results');
  await userEvent.click(screen.getByLabelText('Profile'));
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name, ...(params && { params }) });
});

test('each programme card shows its own programme, and the running one stays active until another is opened', async () => {
  const { store } = await openTab('rosa', {
    home_cards: 'KIV_FOUNDATIONS_PROGRAM_STARTED,GUT_HEALTH_PROGRAM_NOT_STARTED_V2',
  });
  await screen.findByText('New for you');
  await screen.findByText('What your scores mean');
  expect(store.getState().program).toMatchObject({
    programTitle: 'Foundations',
    programStatus: 'IN_PROGRESS',
  });

  await userEvent.click(screen.getByLabelText('A happier gut'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('ProgramOverview');
  expect(store.getState().program.programTitle).toBe('A happier gut');
});

test('a recipe card asks for the meal each time the recipe is planned', async () => {
  await openTab('rosa', { home_cards: 'BREAKFAST_RECIPES,PLENTA_BANNER' });
  const [plan] = await screen.findAllByLabelText(/to your meal plan$/);
  for (const press of ['first', 'second']) {
    await userEvent.click(plan!);
    await screen.findByText('Plan your week');
    await userEvent.click(screen.getByLabelText('Close'));
    await waitFor(() => expect([press, screen.queryByText('Plan your week')]).toEqual([press, null]));
  }
});

test('testers see every card, some of them with sample data', async () => {
  expectErrors();
  await openTab('rosa', { flag: 'companion_test_enabler', variation: 'tester' });
  await kameleeonClient.initialize();
  await screen.findByText('This is a companion tester view');
  await screen.findByText('Thirty plants a week');
});
