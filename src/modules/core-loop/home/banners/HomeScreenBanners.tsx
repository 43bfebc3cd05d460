import { useCallback, useMemo } from 'react';

import { UnlockedItemType, type UnlockedItem } from '~/services/rewards/types';
import { setLastSeenReadinessScoreForToday } from '~/store/slices/core-loop';
import {
  selectHasTappedLearningBanner,
  setHasTappedLearningBanner,
} from '~/store/slices/freemium-onboarding';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { AppNavigators, LearningScreens, useAppNavigation } from '~/utils/navigation';

import { BannerCarousel } from './BannerCarousel';
import { BannerItem, getUnlockedNextLevel, processBannerItems } from './process-banner-items';
import { useBuyNextLevel } from './use-buy-next-level';
import { useHasSeenReadinessScoreToday, useNavigateToReadinessScore } from './use-readiness-score';

interface Props {
  unlockedItems?: readonly UnlockedItem[];
  greetingText?: string;
  currentLevel: number;
}

/** Shows the member's next steps as banners, the most important one in front. */
export function HomeScreenBanners({ unlockedItems, greetingText, currentLevel }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const hasTappedLearning = useAppSelector(selectHasTappedLearningBanner);
  const hasSeenReadinessToday = useHasSeenReadinessScoreToday();
  const navigateToReadinessScore = useNavigateToReadinessScore();
  const nextLevel = getUnlockedNextLevel(unlockedItems, currentLevel + 1);
  const buyNextLevel = useBuyNextLevel(nextLevel);
  const nextLevelPrice = nextLevel?.price;

  const openReadinessScore = useCallback(() => {
    if (!hasSeenReadinessToday) dispatch(setLastSeenReadinessScoreForToday(new Date().toISOString()));
    navigateToReadinessScore({ origin: 'Readiness Score card' });
  }, [dispatch, hasSeenReadinessToday, navigateToReadinessScore]);

  const openLearning = useCallback(() => {
    dispatch(setHasTappedLearningBanner(true));
    navigation.navigate(AppNavigators.FreemiumTabNavigator, { screen: LearningScreens.LearningContent });
  }, [dispatch, navigation]);

  const banners = useMemo(() => {
    const hidden: readonly BannerItem[] = [
      ...(hasTappedLearning ? [BannerItem.Learning] : []),
      ...(hasSeenReadinessToday ? [BannerItem.ReadinessScore] : []),
    ];
    const items = (unlockedItems ?? [])
      .map(({ type }) => type)
      .filter((type) => type !== UnlockedItemType.STREAK_REPAIR_AVAILABLE)
      .filter((type) => !hidden.includes(type));
    return processBannerItems(greetingText ? [...items, BannerItem.Greeting] : items, {
      openReadinessScore,
      buyNextLevel,
      openLearning,
      greetingText,
      nextLevelPrice,
    });
  }, [
    unlockedItems,
    greetingText,
    hasTappedLearning,
    hasSeenReadinessToday,
    nextLevelPrice,
    openReadinessScore,
    buyNextLevel,
    openLearning,
  ]);

  return <BannerCarousel banners={banners} />;
}
