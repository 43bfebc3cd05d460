import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import avocado from 'assets/images/food/avocado.webp';

import { CreamGround } from '../../gallery/CreamGround';
import { DSFoodItemCard } from './DSFoodItemCard';

const meta = {
  title: 'Food/DSFoodItemCard',
  component: DSFoodItemCard,
  parameters: { layout: 'fullscreen' },
  args: { title: 'Avocado', score: 88, scoreConfidence: 'high', imageSource: avocado, onPress: () => {} },
  decorators: [CreamGround],
} satisfies Meta<typeof DSFoodItemCard>;

export default meta;
type Story = StoryObj<typeof meta>;

/** The text beside the score changes after two seconds, after four seconds, and then every four seconds. */
export const Default: Story = {
  args: {
    keyTakeaway: { text: 'Rich in good fats', color: 'textSuccess' },
    animationCyleDuration: 4000,
  },
};

export const States: Story = {
  render: (args) => (
    <>
      <DSFoodItemCard {...args} title="Stoneground wholemeal sourdough bread with seeds" score={30} />
      <DSFoodItemCard title="Green tea" score={null} scoreConfidence="low" />
      <DSFoodItemCard isLoading />
    </>
  ),
};
