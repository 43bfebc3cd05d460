import type { RewardBreakdown } from '~/domain/meal/meal-reward';
import { LumoInputs } from '~/shared/animation/names';
import type { PhotoSource } from '~/shared/photo-sources/use-photo-source';
import { nameTable } from '~/utils/name-table';

export const MealBreakdownCardTypes = nameTable('MEAL', 'BONUS');

interface CardEntry {
  /** The card's key in the list. */
  id: string;
  /** The meal's score, or the beans of a category. */
  currency: number;
}

interface MealCardEntry extends CardEntry {
  type: typeof MealBreakdownCardTypes.MEAL;
  cardProps: { score?: number; imageSource?: PhotoSource; onAnimationComplete: () => void };
}

interface RewardCardEntry extends CardEntry {
  type: typeof MealBreakdownCardTypes.BONUS;
  /** Movements that the character makes while the card appears, in this order. */
  characterAnimation?: LumoInputs[];
  cardProps: RewardBreakdown & { onAnimationComplete: () => void };
}

interface Options {
  /** In the order in which they are shown. */
  mealRewardsBreakdown: readonly RewardBreakdown[];
  mealImageSource?: PhotoSource;
  mealScore?: number;
  /** Called by each card when it has finished. */
  onAnimationComplete: () => void;
}

/** Returns the cards in the order in which they appear: first the meal, then its rewards. */
export function getFullRewards({
  mealRewardsBreakdown,
  mealImageSource,
  mealScore,
  onAnimationComplete,
}: Options): [MealCardEntry, ...RewardCardEntry[]] {
  const best = findBestRated(mealRewardsBreakdown);
  const rewardCards = mealRewardsBreakdown.map((reward): RewardCardEntry => {
    const { category, beans, rewardRating } = reward;
    return {
      id: category,
      currency: beans,
      type: MealBreakdownCardTypes.BONUS,
      characterAnimation: reward === best ? getCharacterAnimationByRating(rewardRating) : undefined,
      cardProps: { ...reward, onAnimationComplete },
    };
  });
  return [
    {
      id: 'MEAL',
      currency: mealScore ?? 0,
      type: MealBreakdownCardTypes.MEAL,
      cardProps: { score: mealScore, imageSource: mealImageSource, onAnimationComplete },
    },
    ...rewardCards,
  ];
}

/**
 * Returns the reward with the best rating. If several have it, returns only the first: the character reacts
 * to one.
 */
function findBestRated(rewards: readonly RewardBreakdown[]): RewardBreakdown | undefined {
  const best = Math.max(...rewards.map(({ rewardRating = -1 }) => rewardRating));
  return rewards.find(({ rewardRating }) => rewardRating === best);
}

function getCharacterAnimationByRating(rating: number | undefined): LumoInputs[] | undefined {
  switch (rating) {
    case 1:
      return [LumoInputs.StartHeadScratch, LumoInputs.EndHeadScratch];
    case 2:
      return [LumoInputs.PlayGuiltyPleasure];
    case 3:
      return [LumoInputs.PlaySmallSmile];
    case 4:
      return [Math.random() < 0.5 ? LumoInputs.PlayBigSmile : LumoInputs.PlayHappyspin];
    case 5:
      return [LumoInputs.PlayJump];
    default:
      return undefined;
  }
}
