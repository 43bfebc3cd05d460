import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Showcase } from '../../gallery/Showcase';
import { DSRow } from '../../base/DSRow';
import { FoodScoreIndicator, IndicatorSizes } from './FoodScoreIndicator';

const meta = {
  title: 'Scores/FoodScoreIndicator',
  component: FoodScoreIndicator,
  args: { score: 62, size: 'large' },
} satisfies Meta<typeof FoodScoreIndicator>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

const sizes = Object.keys(IndicatorSizes) as (keyof typeof IndicatorSizes)[];

export const ScoresAndSizes: Story = {
  render: () => (
    <Showcase
      states={Object.fromEntries(
        sizes.map((size) => [
          size,
          <DSRow key={size} style={{ flexWrap: 'wrap', gap: 8 }}>
            {[0, 25, 50, 100, undefined].map((score) => (
              <FoodScoreIndicator key={String(score)} size={size} score={score} shouldDisplayNoneScore />
            ))}
            <FoodScoreIndicator size={size} type="average" />
          </DSRow>,
        ]),
      )}
    />
  ),
};
