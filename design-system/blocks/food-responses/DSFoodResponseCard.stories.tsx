import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { CreamGround } from '../../gallery/CreamGround';
import { DSRow } from '../../base/DSRow';
import { DSFoodResponseCard } from './DSFoodResponseCard';

const meta = {
  title: 'Food/DSFoodResponseCard',
  component: DSFoodResponseCard,
  parameters: { layout: 'fullscreen' },
  args: { type: 'blood-sugar', score: 60, onPress: () => {} },
  decorators: [CreamGround],
} satisfies Meta<typeof DSFoodResponseCard>;

export default meta;
type Story = StoryObj<typeof meta>;

/** The card is as wide as its row. */
export const Default: Story = {
  render: (args) => (
    <DSRow>
      <DSFoodResponseCard {...args} />
    </DSRow>
  ),
};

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
  render: () => (
    <>
      {states.map((state, index) => (
        <DSRow key={index} style={{ flexWrap: 'wrap', gap: 8 }}>
          <DSFoodResponseCard type="blood-sugar" {...state} />
          <DSFoodResponseCard type="blood-fat" {...state} />
          <DSFoodResponseCard type="gut-health" {...state} />
        </DSRow>
      ))}
    </>
  ),
};
