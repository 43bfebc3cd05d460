import type { RewardBreakdown } from '~/domain/meal/meal-reward';

import { getFullRewards } from './get-full-rewards';

const reward = (category: RewardBreakdown['category'], rewardRating?: number, isLocked = false) => ({
  category,
  rewardRating,
  isLocked,
  beans: 4,
  foodItems: [],
});

const onAnimationComplete = () => undefined;
const cardsFor = (...mealRewardsBreakdown: RewardBreakdown[]) =>
  getFullRewards({ mealRewardsBreakdown, onAnimationComplete });
const animationsFor = (...rewards: RewardBreakdown[]) =>
  cardsFor(...rewards).map((card) => ('characterAnimation' in card ? card.characterAnimation : undefined));

it('shows the meal first, whatever it earned', () => {
  expect(cardsFor()).toMatchObject([{ id: 'MEAL', type: 'MEAL', currency: 0 }]);
  expect(cardsFor(reward('FIBRE', 2)).map(({ id, currency }) => [id, currency])).toEqual([
    ['MEAL', 0],
    ['FIBRE', 4],
  ]);
});

it('the character reacts once, to the first reward with the best rating', () => {
  expect(
    animationsFor(reward('FIBRE'), reward('UNIQUE_PLANT_COUNT', 3), reward('HEALTHY_PROTEIN', 3)),
  ).toEqual([undefined, undefined, ['playSmallSmile'], undefined]);
  expect(animationsFor(reward('FIBRE', 2), reward('HIGH_QUALITY_FAT', 5, true))[2]).toEqual(['playJump']);
});

it.each([
  [0, undefined],
  [1, ['startHeadScratch', 'endHeadScratch']],
  [2, ['playGuiltyPleasure']],
  [6, undefined],
])('a best rating of %p makes the character play %p', (rating, animation) => {
  expect(animationsFor(reward('FIBRE', rating))[1]).toEqual(animation);
});
