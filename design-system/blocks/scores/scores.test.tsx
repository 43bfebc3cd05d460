import { render, screen } from '@testing-library/react';

import { DSFoodScore } from './DSFoodScore';
import { FoodScoreIndicator } from './FoodScoreIndicator';
import { FoodScoreTag } from './FoodScoreTag';

test('a score of 0 is shown, an absent one is not', () => {
  const { rerender } = render(<DSFoodScore score={0} testID="badge" />);
  expect(screen.getByTestId('badge').textContent).toBe('0');
  rerender(<DSFoodScore score={null} testID="badge" />);
  expect(screen.getByTestId('badge').textContent).toBe('');

  rerender(<FoodScoreTag score={0} showAsterisk />);
  expect(screen.getByTestId('food-score-tag-label').textContent).toBe('0*');
  rerender(<FoodScoreTag showAsterisk />);
  expect(screen.getByTestId('food-score-tag-label').textContent).toBe('');
});

test('the dot has the colour of `type` instead of the score, and is hidden if both are missing', () => {
  const colorOfDot = () => {
    const dot = screen.queryByTestId('food-score-indicator');
    return dot && getComputedStyle(dot).backgroundColor;
  };
  const { rerender } = render(<FoodScoreIndicator score={90} type="average" />);
  expect(colorOfDot()).toBe('rgb(255, 234, 47)');
  rerender(<FoodScoreIndicator />);
  expect(colorOfDot()).toBeNull();
  rerender(<FoodScoreIndicator shouldDisplayNoneScore />);
  expect(colorOfDot()).toBe('rgb(238, 238, 239)');
});
