import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { DSText } from 'design-system';
import { onRetry } from 'design-system/base/second-chance';
import { leaveUnanswered, startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { CompanionScreen } from '~/modules/companion/CompanionScreen';
import { PlantsCounterScreen } from '~/modules/core-loop/plants/PlantsCounterScreen';
import { MembershipScreen } from '~/modules/membership/portal/MembershipScreen';
import { PlanningLandingScreen } from '~/modules/planning/landing/PlanningLandingScreen';
import { PlanningPlanScreen } from '~/modules/planning/plan/PlanningPlanScreen';
import { SavedRecipeSelectionScreen } from '~/modules/planning/saved-recipes/SavedRecipeSelectionScreen';
import { ResultsPlaybackVideoScreen } from '~/modules/results/films/ResultsPlaybackVideoScreen';
import { getCrashReports } from '~/platform/crash-reports/reports';
import { repeatFailedQueries } from '~/services/base/repeat-failed-queries';
import { useKameleoonFlag } from '~/shared/feature-flags/use-kameleoon-flag';

import { AppAsyncInitialiser } from './initialisers/AppAsyncInitialiser';

// The pause between two retries is shared by the whole app, so all tests use one clock that keeps running.
beforeAll(() => void jest.useFakeTimers({ advanceTimers: true }));
afterAll(() => jest.useRealTimers());

test.each([
  { name: 'HomeScreen', component: CompanionScreen, shows: 'Foundations' },
  { name: 'Membership', component: MembershipScreen, shows: 'Your current plan' },
  { name: 'Plan', component: PlanningPlanScreen, shows: 'Plan the week' },
  { name: 'PlanLanding', component: PlanningLandingScreen, shows: 'OnboardingIntro' },
  { name: 'PlantsCounter', component: PlantsCounterScreen, shows: '22', member: 'frank' },
  {
    name: 'ResultsPlaybackVideo',
    component: ResultsPlaybackVideoScreen,
    params: { videoType: 'bloodSugar' },
    shows: 'Continue',
  },
  { name: 'SavedRecipeSelection', component: SavedRecipeSelectionScreen, shows: 'Start with what you love' },
] as const)('$name offers another try if the connection hangs', async (line) => {
  const {
    name,
    component,
    shows,
    member = 'rosa',
    params,
  } = { params: undefined, member: undefined, ...line };
  const { store } = await startBackend(member);
  const stop = onRetry(() => store.dispatch(repeatFailedQueries()));
  const hearAgain = leaveUnanswered();
  await openScreen({
    store,
    name: name as 'Plan',
    screen: component,
    params,
    leadsTo: ['OnboardingIntro', 'BloodSugarPlaybackCarousel'],
  });
  await act(() => jest.advanceTimersByTimeAsync(21_000));
  hearAgain();
  fireEvent.click(screen.getByText('Try again'));
  await screen.findByText(shows);
  stop();
});

test('feature flags take effect even if the first requests for them hang or fail', async () => {
  const { store, control } = await startBackend('rosa');
  await control({ fault: '500', path: 'flags' });
  const hearAgain = leaveUnanswered();
  function SignUp() {
    const variation = useKameleoonFlag('freemium_email_signup', 'disabled');
    return (
      <>
        <AppAsyncInitialiser />
        <DSText typography="p2Regular">{variation}</DSText>
      </>
    );
  }
  await openScreen({ store, name: 'Payments', screen: SignUp });
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  hearAgain();
  act(() => void window.dispatchEvent(new Event('online')));
  await waitFor(() => expect(getCrashReports().at(-1)?.title).toBe('Kameleoon Error'));
  screen.getByText('disabled');
  await control({ fault: 'none' });
  act(() => void window.dispatchEvent(new Event('online')));
  await screen.findByText('enabled');
});
