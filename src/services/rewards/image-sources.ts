import type { MealReward } from '~/domain/meal/meal-reward';

/** Returns the pictures of all foods in a reward. */
export const getImageSourcesFromReward = ({ rewardBreakdown }: MealReward): { uri: string }[] =>
  rewardBreakdown
    .flatMap(({ foodItems }) => foodItems)
    .flatMap(({ imageUrl }) => (imageUrl ? [{ uri: imageUrl }] : []));
