import { openAppModal } from '~/shared/app-modal/AppModalProvider';
import { syncWearables } from '~/shared/health/sync-wearables';
import { setHasSeenReadinessScoreOnboarding } from '~/store/slices/onboarding';
import { useAppDispatch } from '~/store/store';

import { SAMPLE_MEAL_PICTURE } from '../../sample-meal-picture';
import { DrawerExpandableRow } from '../DrawerExpandableRow';
import { DrawerRow } from '../DrawerRow';
import { NavigateToScreenDrawerRow } from '../NavigateToScreenDrawerRow';

const SAMPLE_QUIZ = 'dcec0421-5360-4ec8-9026-d933ad9dc235';

export function FreemiumFlows() {
  const dispatch = useAppDispatch();
  // Ignores errors, because the service client reports error responses.
  const syncYesterday = () => void dispatch(syncWearables({ forceRefresh: true })).catch(() => undefined);

  return (
    <DrawerExpandableRow label="Freemium flows">
      <NavigateToScreenDrawerRow label="Core Loop" routeName="Home" />
      <NavigateToScreenDrawerRow
        label="Premium Currency Reward Screen"
        routeName="UnlockedRewardPremiumCurrency"
        routeParams={{ rewardCount: 1 }}
      />
      <NavigateToScreenDrawerRow label="Rewards animations Components" routeName="DevRewardsAnimations" />
      <NavigateToScreenDrawerRow
        label="Rewards Breakdown Screen"
        routeName="RewardsBreakdown"
        routeParams={{ mealScore: 80, mealImageSource: SAMPLE_MEAL_PICTURE }}
      />
      <NavigateToScreenDrawerRow label="Rewards Collection Screen" routeName="RewardsCollection" />
      <NavigateToScreenDrawerRow label="Level Up Screen" routeName="LevelUp" />
      <NavigateToScreenDrawerRow
        label="Streak history calendar examples"
        routeName="DevStreakHistoryCalendar"
      />
      <NavigateToScreenDrawerRow label="Onboarding Image Carousel" routeName="DevOnboardingImageCarousel" />
      <NavigateToScreenDrawerRow label="Mindful Eating Streak" routeName="MindfulEatingStreak" />
      <NavigateToScreenDrawerRow
        label="Post core loop onboarding treatment"
        routeName="PostCoreLoopOnboarding"
      />
      <NavigateToScreenDrawerRow
        label="Readiness Score Onboarding"
        routeName="ReadinessScoreOnboarding"
        routeParams={{ origin: 'dev menu' }}
      />
      <DrawerRow
        textLabel="Reset Readiness Score onboarding seen"
        onPress={() => dispatch(setHasSeenReadinessScoreOnboarding(false))}
      />
      <DrawerRow textLabel="Sync Wearable data for yesterday" onPress={syncYesterday} />
      <DrawerRow
        textLabel="Open Health Integration Modal"
        onPress={() => openAppModal({ type: 'HEALTH_INTEGRATION' })}
      />
      <NavigateToScreenDrawerRow label="Signup" routeName="CreateAccount" />
      <NavigateToScreenDrawerRow routeName="MarketingOptIn" />
      <NavigateToScreenDrawerRow
        label="Quiz"
        routeName="GenericForm"
        routeParams={{ formId: SAMPLE_QUIZ, formType: 'program-reflection' }}
      />
      <NavigateToScreenDrawerRow
        label="Quiz Complete"
        routeName="QuizComplete"
        routeParams={{ quizName: 'Test' }}
      />
      <NavigateToScreenDrawerRow label="New homepage" routeName="HomeV2" />
    </DrawerExpandableRow>
  );
}
