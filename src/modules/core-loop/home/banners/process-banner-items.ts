import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import type { FreemiumEvent } from '~/analytics/freemium/app-events';
import { settings } from '~/platform/settings';
import { UnlockedItemType, type LevelUpdateItem, type UnlockedItem } from '~/services/rewards/types';
import '~/translations/en/freemium-home';
import { t } from '~/translations/i18n';

import {
  homePageGreetingBannerViewedEvent,
  homePageLearningBannerViewedEvent,
  homePageLevelUpComponentViewedEvent,
  homePageReadinessScoreComponentViewedEvent,
} from '../../analytics/home-events';

export const BannerItem = {
  ReadinessScore: UnlockedItemType.READINESS_SCORE_METADATA,
  LevelUpdate: UnlockedItemType.LEVEL_UPDATE_METADATA,
  Learning: UnlockedItemType.LEARNING_METADATA,
  Greeting: 'Greeting',
} as const;
export type BannerItem = (typeof BannerItem)[keyof typeof BannerItem];

/** The text of a banner, and the action that it offers. */
export interface BannerContent {
  item: BannerItem;
  /** May contain markup. */
  text: string;
  buttonText?: string;
  onPress?: () => unknown;
  imageUri?: string;
  /** Called when the banner comes to the front. */
  onViewed: () => void;
  /** Whether the member can swipe the banner away. */
  isDismissible: boolean;
}

interface Offers {
  openReadinessScore: () => void;
  buyNextLevel: () => Promise<void>;
  openLearning: () => void;
  greetingText?: string;
  /** In beans. */
  nextLevelPrice?: number;
}

const NOON = 12;

/** Order of the banners before noon and after it. 1 is in front. */
const places: Record<BannerItem, readonly [morning: number, afternoon: number]> = {
  [BannerItem.LevelUpdate]: [1, 1],
  [BannerItem.ReadinessScore]: [2, 3],
  [BannerItem.Learning]: [3, 2],
  [BannerItem.Greeting]: [4, 4],
};

const viewed = (event: FreemiumEvent) => () => freemiumAnalyticsService.track(event);

// Created only once: with new functions, a banner would count as viewed again whenever the list is rebuilt.
const onViewed: Record<BannerItem, () => void> = {
  [BannerItem.LevelUpdate]: viewed(homePageLevelUpComponentViewedEvent),
  [BannerItem.ReadinessScore]: viewed(homePageReadinessScoreComponentViewedEvent),
  [BannerItem.Learning]: viewed(homePageLearningBannerViewedEvent),
  [BannerItem.Greeting]: viewed(homePageGreetingBannerViewedEvent),
};

function describeBanner(item: BannerItem, offers: Offers): Omit<BannerContent, 'item' | 'onViewed'> {
  switch (item) {
    case BannerItem.LevelUpdate:
      return {
        text: `${t('freemium-home-screen.banner-level-up.text')}\u00A0`,
        buttonText: t('freemium-home-screen.banner-level-up.button', { count: offers.nextLevelPrice }),
        onPress: offers.buyNextLevel,
        isDismissible: false,
      };
    case BannerItem.ReadinessScore:
      return {
        text: t('freemium-home-screen.banner-recharge.text'),
        buttonText: t('freemium-home-screen.banner-recharge.button'),
        onPress: offers.openReadinessScore,
        isDismissible: true,
      };
    case BannerItem.Learning:
      return {
        text: t('freemium-home-screen.banner-learning.text'),
        buttonText: t('freemium-home-screen.banner-learning.button'),
        onPress: offers.openLearning,
        imageUri: `${settings.cmsHost}/assets/10000/1642687462-say-hello-to-mindful-eating.png`,
        isDismissible: true,
      };
    case BannerItem.Greeting:
      return {
        text: offers.greetingText ?? '',
        isDismissible: false,
      };
  }
}

/** Returns the banners, the most important one for this time of day first. */
export function processBannerItems(items: readonly BannerItem[] = [], offers: Offers): BannerContent[] {
  const half = new Date().getHours() < NOON ? 0 : 1;
  return [...items]
    .sort((one, other) => places[one][half] - places[other][half])
    .map((item) => ({ item, onViewed: onViewed[item], ...describeBanner(item, offers) }));
}

export const getUnlockedNextLevel = (
  unlockedItems: readonly UnlockedItem[] = [],
  level: number,
): LevelUpdateItem | undefined =>
  unlockedItems.find(
    (item): item is LevelUpdateItem =>
      item.type === UnlockedItemType.LEVEL_UPDATE_METADATA && item.unlockedLevel === level,
  );
