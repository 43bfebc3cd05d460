import proteinFoods from 'assets/images/core-loop/healthy-protein-foods.png';
import fibreFoods from 'assets/images/core-loop/high-fibre-foods.png';
import fatFoods from 'assets/images/core-loop/high-quality-fat-foods.png';
import plantFoods from 'assets/images/core-loop/plant-foods.png';
import type { ImageSourcePropType } from 'react-native';

import type { LevelBenefit } from '~/domain/meal/meal-reward';
import '~/translations/en/rewards';
import type { t } from '~/translations/i18n';

interface RewardDetails {
  title: string;
  body: string;
  footnote?: string;
  /** Describes the picture to screen readers. */
  foods: string;
  foodExamples: ImageSourcePropType;
}

/** Returns the texts and the picture for each benefit: what it is good for, and which foods have it. */
export const getRewardDetails = (translate: typeof t): Readonly<Record<LevelBenefit, RewardDetails>> => ({
  FIBRE: {
    title: translate('reward-food-examples.fibre.title'),
    body: translate('reward-food-examples.fibre.body'),
    foods: translate('reward-food-examples.fibre.foods'),
    footnote: translate('reward-food-examples.fibre.footer'),
    foodExamples: fibreFoods,
  },
  HIGH_QUALITY_FAT: {
    title: translate('reward-food-examples.fat.title'),
    body: translate('reward-food-examples.fat.body'),
    foods: translate('reward-food-examples.fat.foods'),
    foodExamples: fatFoods,
  },
  HEALTHY_PROTEIN: {
    title: translate('reward-food-examples.protein.title'),
    body: translate('reward-food-examples.protein.body'),
    foods: translate('reward-food-examples.protein.foods'),
    footnote: translate('reward-food-examples.protein.footer'),
    foodExamples: proteinFoods,
  },
  UNIQUE_PLANT_COUNT: {
    title: translate('reward-food-examples.plants.title'),
    body: translate('reward-food-examples.plants.body'),
    foods: translate('reward-food-examples.plants.foods'),
    foodExamples: plantFoods,
  },
});
