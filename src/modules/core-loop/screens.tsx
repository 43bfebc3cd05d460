import type { LevelBenefit } from '~/domain/meal/meal-reward';
import { lazyScreen } from '~/shared/navigation/lazy-screen';
import { PlaceholderScreen } from '~/shared/navigation/PlaceholderScreen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';
import { VerticalAnimation } from '~/shared/navigation/transitions';

declare module '~/utils/navigation' {
  interface AppRoutes {
    Home: undefined;
    Capture: undefined;
    Confirm: undefined;
    /** `searchTerm` is searched for at once. */
    Search: { flow: 'add' | 'swap'; foodNameToSwap?: string; searchTerm?: string };
    ScoreExplanation: undefined;
    MindfulEatingStreak: undefined;
    /**
     * `mealImageSource` is the address of the meal's photo; the screen adds what fetching it takes. `hasReward` is
     * false when nobody could tell what the meal earned: the reward in the store is then another meal's.
     */
    RewardsBreakdown: { mealScore?: number; mealImageSource?: string; hasReward?: boolean } | undefined;
    RewardsCollection: undefined;
    LevelUp: undefined;
    UnlockedReward: { benefit: LevelBenefit };
    UnlockedRewardDetails: { benefit: LevelBenefit };
    /** The avocados that the meal earned. */
    UnlockedRewardPremiumCurrency: { rewardCount: number };
    PlantsCounter: undefined;
  }
}

/** Also the first tab of the Freemium edition. */
export const HomeScreen = lazyScreen(async () => (await import('./home/HomeScreen')).HomeScreen);

/** Also loaded ahead, as most members come for it. */
export const CaptureScreen = lazyScreen(async () => (await import('./capture/CaptureScreen')).CaptureScreen);

const ConfirmScreen = lazyScreen(async () => (await import('./confirm/ConfirmScreen')).ConfirmScreen);
const SearchScreen = lazyScreen(async () => (await import('./search/SearchScreen')).SearchScreen);
const PlantsCounterScreen = lazyScreen(
  async () => (await import('./plants/PlantsCounterScreen')).PlantsCounterScreen,
);

export const coreLoopScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="Home" component={HomeScreen} />
    <stack.Screen name="Capture" component={CaptureScreen} options={VerticalAnimation} />
    <stack.Screen name="Confirm" component={ConfirmScreen} />
    <stack.Screen name="Search" component={SearchScreen} />
    <stack.Screen name="ScoreExplanation" component={PlaceholderScreen} />
    <stack.Screen name="MindfulEatingStreak" component={PlaceholderScreen} />
    <stack.Screen name="RewardsBreakdown" component={PlaceholderScreen} />
    <stack.Screen name="RewardsCollection" component={PlaceholderScreen} />
    <stack.Screen name="LevelUp" component={PlaceholderScreen} />
    <stack.Screen name="UnlockedReward" component={PlaceholderScreen} />
    <stack.Screen name="UnlockedRewardDetails" component={PlaceholderScreen} />
    <stack.Screen name="UnlockedRewardPremiumCurrency" component={PlaceholderScreen} />
    <stack.Screen name="PlantsCounter" component={PlantsCounterScreen} />
  </stack.Group>
);
