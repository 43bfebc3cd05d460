import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Showcase } from '../../gallery/Showcase';
import { DSRow } from '../../base/DSRow';
import { DSFoodScore } from './DSFoodScore';

const meta = {
  title: 'Scores/DSFoodScore',
  component: DSFoodScore,
  args: { score: 74.5 },
} satisfies Meta<typeof DSFoodScore>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

const scores = [0, 25, 50, 100, undefined];
const looks = {
  bare: {},
  background: { hasBackground: true },
  outline: { hasBackground: true, hasOutline: true },
};

export const ScoresAndLooks: Story = {
  render: () => (
    <Showcase
      states={Object.fromEntries(
        Object.entries(looks).map(([name, look]) => [
          name,
          <DSRow key={name} style={{ flexWrap: 'wrap', gap: 12 }}>
            {scores.map((score) => (
              <DSFoodScore key={String(score)} score={score} {...look} />
            ))}
          </DSRow>,
        ]),
      )}
    />
  ),
};
