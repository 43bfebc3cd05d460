import { act, fireEvent, render, screen } from '@testing-library/react';

import { MealRewardCategory, type RewardBreakdown } from '~/domain/meal/meal-reward';

import { RewardCard } from './RewardCard';

// The artboards fail to load here, so no animation reports that it has finished.
jest.mock('~/shared/animation/core-loop/artboards', () => {
  throw new Error('The artboards can’t be loaded');
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const foods = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: `${index}`, name: `Food ${index}` }));

function show(reward: Partial<RewardBreakdown>) {
  const onAnimationComplete = jest.fn();
  render(
    <RewardCard
      category={MealRewardCategory.FIBRE}
      foodItems={[]}
      {...reward}
      onAnimationComplete={onAnimationComplete}
    />,
  );
  return onAnimationComplete;
}

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

it.each([
  { what: 'without foods', reward: { rewardRating: 1 }, lasts: 1083 },
  { what: 'with a row of foods', reward: { rewardRating: 2, foodItems: foods(5) }, lasts: 1483 },
  {
    what: 'with a celebration that never ends',
    reward: { rewardRating: 5, foodItems: foods(9) },
    lasts: 4483,
  },
])('a card $what finishes exactly once', ({ reward, lasts }) => {
  const onAnimationComplete = show(reward);
  pass(lasts - 1);
  expect(onAnimationComplete).not.toHaveBeenCalled();
  pass(1);
  pass(10_000);
  expect(onAnimationComplete).toHaveBeenCalledTimes(1);
});

it('the card still finishes if the member opens all foods during its animation', () => {
  const onAnimationComplete = show({ foodItems: foods(7) });
  expect(screen.queryByLabelText('Food 6')).toBeNull();
  pass(300);
  fireEvent.click(screen.getByText('+3'));
  pass(2000);
  expect(screen.getAllByLabelText(/^Food \d/)).toHaveLength(7);
  expect(onAnimationComplete).toHaveBeenCalledTimes(1);
});

it('a locked card finishes at once, and shows the level that unlocks it', () => {
  expect(show({ isLocked: true, unlocksAtLevel: 7 })).toHaveBeenCalledTimes(1);
  screen.getByText('Unlock at level 7');
});

it.each([
  [MealRewardCategory.FIBRE, 12.345, '12.3 grams'],
  [MealRewardCategory.HEALTHY_PROTEIN, 2.25, '2.3 grams'],
  [MealRewardCategory.HIGH_QUALITY_FAT, undefined, '0 grams'],
  [MealRewardCategory.UNIQUE_PLANT_COUNT, 1, '1 plant'],
])('%s of %p reads "%s"', (category, categoryAmount, text) => {
  show({ category, categoryAmount });
  screen.getByText(text);
});
