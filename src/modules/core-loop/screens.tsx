import type { LevelBenefit } from '~/domain/meal/meal-reward';
import { preloadAppModal } from '~/shared/app-modal/AppModal';
import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { ScreensGroup } from '~/shared/navigation/root-stack';
import { VerticalAnimation } from '~/shared/navigation/transitions';

import { barcodeModals } from './barcode-modals';

declare module '~/utils/navigation' {
  interface AppRoutes {
    Home: undefined;
    Capture: undefined;
    Confirm: undefined;
    /** If `searchTerm` is set, the screen starts with a search for it. */
    Search: { flow: 'add' | 'swap'; foodNameToSwap?: string; searchTerm?: string };
    ScoreExplanation: undefined;
    MindfulEatingStreak: undefined;
    /**
     * `mealImageSource` is the URL of the meal's photo, without the member's token. If `hasReward` is false,
     * there is no new reward to show: the one in the store is from an earlier log.
     */
    RewardsBreakdown: { mealScore?: number; mealImageSource?: string; hasReward?: boolean } | undefined;
    RewardsCollection: undefined;
    LevelUp: undefined;
    UnlockedReward: { benefit: LevelBenefit };
    UnlockedRewardDetails: { benefit: LevelBenefit };
    /** `rewardCount` is the number of avocados that the meal earned. */
    UnlockedRewardPremiumCurrency: { rewardCount: number };
    PlantsCounter: undefined;
  }
}

/** Also the first tab of the Freemium edition. */
export const HomeScreen = lazyScreen(async () => (await import('./home/HomeScreen')).HomeScreen);

const RewardsCollectionScreen = lazyScreen(
  async () => (await import('./rewards/collection/RewardsCollectionScreen')).RewardsCollectionScreen,
);
const MindfulEatingStreakScreen = lazyScreen(
  async () => (await import('./rewards/streak/MindfulEatingStreakScreen')).MindfulEatingStreakScreen,
);
const UnlockedRewardPremiumCurrencyScreen = lazyScreen(
  async () =>
    (await import('./rewards/unlocked/UnlockedRewardPremiumCurrencyScreen'))
      .UnlockedRewardPremiumCurrencyScreen,
);
export const RewardsBreakdownScreen = lazyScreen(async () => {
  // Preloads the screens that follow, so that they open without a pause.
  for (const next of [
    RewardsCollectionScreen,
    MindfulEatingStreakScreen,
    UnlockedRewardPremiumCurrencyScreen,
  ])
    next.preload();
  return (await import('./rewards/breakdown/RewardsBreakdownScreen')).RewardsBreakdownScreen;
});

const UnlockedRewardDetailsScreen = lazyScreen(
  async () => (await import('./rewards/unlocked/UnlockedRewardDetailsScreen')).UnlockedRewardDetailsScreen,
);
const UnlockedRewardScreen = lazyScreen(
  async () => (await import('./rewards/unlocked/UnlockedRewardScreen')).UnlockedRewardScreen,
);
const ScoreExplanationScreen = lazyScreen(
  async () => (await import('./score-explanation/ScoreExplanationScreen')).ScoreExplanationScreen,
);
const LevelUpScreen = lazyScreen(async () => (await import('./level-up/LevelUpScreen')).LevelUpScreen);

const SearchScreen = lazyScreen(async () => (await import('./search/SearchScreen')).SearchScreen);
/** Shown by the app's modal. */
export const FoodInEditQuantityModal = lazyScreen(
  async () => (await import('./confirm/quantity/FoodInEditQuantityModal')).FoodInEditQuantityModal,
);
const ConfirmScreen = lazyScreen(async () => {
  for (const next of [FoodInEditQuantityModal, SearchScreen, RewardsBreakdownScreen]) next.preload();
  preloadAppModal();
  return (await import('./confirm/ConfirmScreen')).ConfirmScreen;
});
/** Exported so that it can be preloaded: most members come for this screen. */
export const CaptureScreen = lazyScreen(async () => {
  for (const next of [ConfirmScreen, ...Object.values(barcodeModals)]) next.preload();
  return (await import('./capture/CaptureScreen')).CaptureScreen;
});
const PlantsCounterScreen = lazyScreen(
  async () => (await import('./plants/PlantsCounterScreen')).PlantsCounterScreen,
);

export const coreLoopScreensGroup: ScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="Home" component={HomeScreen} />
    <stack.Screen name="Capture" component={CaptureScreen} options={VerticalAnimation} />
    <stack.Screen name="Confirm" component={ConfirmScreen} />
    <stack.Screen name="Search" component={SearchScreen} />
    <stack.Screen name="ScoreExplanation" component={ScoreExplanationScreen} />
    <stack.Screen name="MindfulEatingStreak" component={MindfulEatingStreakScreen} />
    <stack.Screen name="RewardsBreakdown" component={RewardsBreakdownScreen} />
    <stack.Screen name="RewardsCollection" component={RewardsCollectionScreen} />
    <stack.Screen name="LevelUp" component={LevelUpScreen} />
    <stack.Screen name="UnlockedReward" component={UnlockedRewardScreen} />
    <stack.Screen name="UnlockedRewardDetails" component={UnlockedRewardDetailsScreen} />
    <stack.Screen name="UnlockedRewardPremiumCurrency" component={UnlockedRewardPremiumCurrencyScreen} />
    <stack.Screen name="PlantsCounter" component={PlantsCounterScreen} />
  </stack.Group>
);
