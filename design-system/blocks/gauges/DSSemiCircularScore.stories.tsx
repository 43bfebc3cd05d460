import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Showcase } from '../../gallery/Showcase';
import { DSRow } from '../../base/DSRow';
import { DSSemiCircularScore } from './DSSemiCircularScore';

const meta = {
  title: 'Scores/DSSemiCircularScore',
  component: DSSemiCircularScore,
  args: { score: 62, label: 'Day score' },
  argTypes: { score: { control: { type: 'range', min: 0, max: 100 } } },
} satisfies Meta<typeof DSSemiCircularScore>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

const sizes = ['XXS', 'XS', 'S', 'M', 'L', 'XL'] as const;

export const SizesAndScores: Story = {
  render: (args) => (
    <Showcase
      states={Object.fromEntries(
        sizes.map((size) => [
          size,
          <DSRow key={size} style={{ flexWrap: 'wrap', gap: 8 }}>
            {[undefined, 10, 40, 74.6, 100].map((score) => (
              <DSSemiCircularScore key={String(score)} {...args} size={size} score={score} />
            ))}
          </DSRow>,
        ]),
      )}
    />
  ),
};
