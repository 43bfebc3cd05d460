import type { MealReward } from '~/domain/meal/meal-reward';

/** The pictures of all foods that a reward shows. */
export const getImageSourcesFromReward = ({ rewardBreakdown }: MealReward): { uri: string }[] =>
  rewardBreakdown
    .flatMap(({ foodItems }) => foodItems)
    .flatMap(({ imageUrl }) => (imageUrl ? [{ uri: imageUrl }] : []));
