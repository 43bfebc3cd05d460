import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import avocado from 'assets/images/food/avocado.webp';

import { Showcase } from '../../gallery/Showcase';
import { DSRow } from '../../base/DSRow';
import { DSFoodImage } from './DSFoodImage';

const meta = {
  title: 'Food/DSFoodImage',
  component: DSFoodImage,
  args: { imageSource: avocado, scoreConfidence: 'high' },
} satisfies Meta<typeof DSFoodImage>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const States: Story = {
  render: (args) => (
    <Showcase
      states={{
        'square, badge at the right': <DSFoodImage {...args} variant="square" confidencePosition="right" />,
        'no picture': (
          <DSRow style={{ gap: 16, justifyContent: 'center' }}>
            <DSFoodImage scoreConfidence="medium" />
            <DSFoodImage scoreConfidence="low" variant="square" placeholderIcon="FoodPhoto" />
          </DSRow>
        ),
      }}
    />
  ),
};
