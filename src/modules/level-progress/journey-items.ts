import { DSColors } from 'design-system';
import type { IconName } from 'design-system/blocks/icon/DSIcon';
import type { ColorRole } from 'design-system/blocks/tokens/colors';

import type { MealRewardCategory } from '~/domain/meal/meal-reward';
import type { CharacterProgress } from '~/services/rewards/types';
import '~/translations/en/level-progress';
import { t } from '~/translations/i18n';

export interface JourneyItem {
  category: MealRewardCategory;
  iconName: IconName;
  /** Colour of the tile behind the icon. */
  backgroundColor: string;
  strokeColor: ColorRole;
  title: string;
  label: string;
  unlocked: boolean;
}

const looks = {
  MEAL_LOGGED: {
    iconName: 'Star',
    backgroundColor: '#FFDD3C33',
    strokeColor: 'textPrimary',
    title: 'mindful-eating',
  },
  FIBRE: { iconName: 'Fiber', backgroundColor: '#F7F0FF', strokeColor: 'textLinkPressed', title: 'fibre' },
  HIGH_QUALITY_FAT: {
    iconName: 'Fat',
    backgroundColor: '#F3F3FF',
    strokeColor: 'textLinkActive',
    title: 'high-quality-fat',
  },
  HEALTHY_PROTEIN: {
    iconName: 'Protein',
    backgroundColor: '#FEF0E0',
    strokeColor: 'failureUI',
    title: 'healthy-protein',
  },
  UNIQUE_PLANT_COUNT: {
    iconName: 'Plant',
    backgroundColor: '#EAFFEB',
    strokeColor: 'textSuccess',
    title: 'plant-diversity',
  },
} as const;

const isShown = (category = ''): category is keyof typeof looks => category in looks;

/**
 * Returns the rewards to show. Leaves out the reward for a meal's score, and types that this version of the
 * app doesn't know.
 */
export const getUserJourneyItems = (rewards: CharacterProgress['rewards']): JourneyItem[] =>
  rewards.flatMap(({ category, unlocksAtLevel, isLocked }) => {
    if (!isShown(category)) return [];
    const { title, ...look } = looks[category];
    return {
      category,
      ...look,
      ...(isLocked && {
        iconName: 'LockSquare' as const,
        backgroundColor: DSColors.surfaceSenary,
        strokeColor: 'textPrimary' as const,
      }),
      title: t(`user-journey-screen.journey-reward-items.${title}`),
      label: isLocked
        ? t('user-journey-screen.journey-reward-items.unlocks-at-level', { level: unlocksAtLevel })
        : `Level ${unlocksAtLevel}`,
      unlocked: !isLocked,
    };
  });
