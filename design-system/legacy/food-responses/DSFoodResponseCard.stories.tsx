import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { DSColumn } from '../layout/DSColumn';
import { DSRow } from '../layout/DSRow';
import { DSColors } from '../tokens/colors';
import { DSFoodResponseCard } from './DSFoodResponseCard';

const meta = {
  title: 'Food/DSFoodResponseCard',
  component: DSFoodResponseCard,
  args: { type: 'blood-sugar', score: 60, onPress: () => {} },
} satisfies Meta<typeof DSFoodResponseCard>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

const states = [
  { score: 80 },
  { score: 60 },
  { score: 30 },
  { score: 10 },
  {},
  { hasNoData: true },
  { isComingSoon: true },
  { score: 60, isActive: false },
];

export const States: Story = {
  parameters: { layout: 'fullscreen' },
  render: () => (
    <DSColumn style={{ backgroundColor: DSColors.surfaceSecondary, gap: 8, padding: 16 }}>
      {states.map((state, index) => (
        <DSRow key={index} style={{ flexWrap: 'wrap', gap: 8 }}>
          <DSFoodResponseCard type="blood-sugar" {...state} />
          <DSFoodResponseCard type="blood-fat" {...state} />
          <DSFoodResponseCard type="gut-health" {...state} />
        </DSRow>
      ))}
    </DSColumn>
  ),
};
