import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Showcase } from '../../gallery/Showcase';
import { DSFoodScore } from '../scores/DSFoodScore';
import { GenericFoodListItem } from './GenericFoodListItem';

const meta = {
  title: 'Lists/GenericFoodListItem',
  component: GenericFoodListItem,
  args: {
    showPrimaryLabel: true,
    primaryLabel: 'Lentil soup',
    secondaryLabel: '1 bowl',
    scoreConfidence: 'medium',
    rightView: <DSFoodScore score={81} />,
  },
} satisfies Meta<typeof GenericFoodListItem>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const States: Story = {
  render: (args) => (
    <Showcase
      states={{
        'extra small': <GenericFoodListItem {...args} size="extra-small" />,
        'small, with a shadow': <GenericFoodListItem {...args} size="small" imageViewShadow />,
        'medium, badge at the foot': (
          <GenericFoodListItem {...args} size="medium" imageAccessoryViewAlignment="flex-end" />
        ),
        'name on its way': <GenericFoodListItem {...args} primaryLabel={undefined} rightView={null} />,
      }}
    />
  ),
};
