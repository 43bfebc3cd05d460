import { devScreenGroup } from '~/developer/screens';
import { accessDeniedScreensGroup } from '~/modules/access-denied/screens';
import { communityChatScreenGroup, communityScreenGroup } from '~/modules/community/screens';
import { companionScreensGroup } from '~/modules/companion/screens';
import { coreLoopScreensGroup } from '~/modules/core-loop/screens';
import { ediblesSearchScreensGroup } from '~/modules/food-search/screens';
import { freemiumOnboardingScreensGroup } from '~/modules/freemium-onboarding/screens';
import { FeedbackFormScreen } from '~/modules/freemium-profile/screens';
import { genericFormScreensGroup } from '~/modules/generic-form/screens';
import { gutTestScreensGroup, retestScreensGroup } from '~/modules/gut-tests/screens';
import { improveScreensGroup } from '~/modules/improve/screens';
import { journalScreensGroup } from '~/modules/journal/screens';
import { onboardingScreensGroup } from '~/modules/kit-onboarding/screens';
import { membershipScreensGroup } from '~/modules/membership/screens';
import { planningScreenGroup } from '~/modules/planning/screens';
import { programScreensGroup } from '~/modules/programs/screens';
import { resultsPlaybackScreensGroup } from '~/modules/results/screens';
import { bloodTestScreensGroup } from '~/modules/sensor-and-blood-tests/screens';
import { settingsScreensGroup } from '~/modules/settings/screens';
import { taskScreensGroup } from '~/modules/test-tasks/screens';
import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';
import { RightToLeftAnimation, ScaleFromCenterAnimation } from '~/shared/navigation/transitions';
import type { SearchStackContextValue } from '~/shared/search-stack/search-stack-context';
import type { SearchParams } from '~/utils/navigation';

/** Name of a screen in the search stack, with its parameters. */
type SearchScreen = {
  [Name in keyof SearchParams]: undefined extends SearchParams[Name]
    ? { screen: Name; params?: SearchParams[Name] }
    : { screen: Name; params: SearchParams[Name] };
}[keyof SearchParams];

declare module '~/utils/navigation' {
  interface AppRoutes {
    ClassicSplash: undefined;
    /** `screen` is the name of a tab. */
    HomeTabs: { screen?: string; params?: object } | undefined;
    /**
     * `screen` is a screen of this stack. With `pop`, returns to that screen if it is already open. With
     * `merge`, it also keeps its earlier parameters. All screens of the stack can read the other properties.
     */
    SearchStack: SearchScreen & { pop?: boolean; merge?: boolean } & SearchStackContextValue;
  }
}

const AppTabNavigator = lazyScreen(async () => (await import('./AppTabNavigator')).AppTabNavigator);
const ClassicSplashScreen = lazyScreen(async () => {
  AppTabNavigator.preload();
  return (await import('./ClassicSplashScreen')).ClassicSplashScreen;
});
const SearchStackNavigator = lazyScreen(
  async () => (await import('./SearchStackNavigator')).SearchStackNavigator,
);

export const classicScreensGroup: ScreensGroup = (stack) => (
  <stack.Group screenOptions={{ gestureEnabled: false, headerShown: false, ...RightToLeftAnimation }}>
    <stack.Screen name="ClassicSplash" component={ClassicSplashScreen} options={ScaleFromCenterAnimation} />
    <stack.Screen name="HomeTabs" component={AppTabNavigator} />
    <stack.Screen name="SearchStack" component={SearchStackNavigator} />
    <stack.Screen name="FeedbackForm" component={FeedbackFormScreen} />
    {accessDeniedScreensGroup(stack)}
    {settingsScreensGroup(stack)}
    {membershipScreensGroup(stack)}
    {genericFormScreensGroup(stack)}
    {journalScreensGroup(stack)}
    {programScreensGroup(stack)}
    {companionScreensGroup(stack)}
    {onboardingScreensGroup(stack)}
    {resultsPlaybackScreensGroup(stack)}
    {improveScreensGroup(stack)}
    {devScreenGroup(stack, true)}
    {taskScreensGroup(stack)}
    {bloodTestScreensGroup(stack)}
    {gutTestScreensGroup(stack)}
    {retestScreensGroup(stack)}
    {planningScreenGroup(stack)}
    {ediblesSearchScreensGroup(stack)}
    {communityScreenGroup(stack)}
    {communityChatScreenGroup(stack)}
    {coreLoopScreensGroup(stack)}
    {freemiumOnboardingScreensGroup(stack)}
  </stack.Group>
);
