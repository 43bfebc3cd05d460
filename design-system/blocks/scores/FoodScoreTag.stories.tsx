import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Showcase } from '../../gallery/Showcase';
import { DSRow } from '../../base/DSRow';
import { FoodScoreTag, LabelTypographies } from './FoodScoreTag';

const meta = {
  title: 'Scores/FoodScoreTag',
  component: FoodScoreTag,
  args: { score: 74.6, showAsterisk: true },
} satisfies Meta<typeof FoodScoreTag>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

const types = Object.keys(LabelTypographies) as (keyof typeof LabelTypographies)[];

export const ScoresAndTypes: Story = {
  render: () => (
    <Showcase
      states={Object.fromEntries(
        types.map((type) => [
          type,
          <DSRow key={type} style={{ flexWrap: 'wrap', gap: 8 }}>
            {[0, 25, 50, 100, undefined].map((score) => (
              <FoodScoreTag key={String(score)} type={type} score={score} />
            ))}
          </DSRow>,
        ]),
      )}
    />
  ),
};
