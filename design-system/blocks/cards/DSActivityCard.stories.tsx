import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import picture from 'assets/images/import-recipes/import-recipe-from-text.png';

import { Showcase } from '../../gallery/Showcase';
import { DSActivityCard } from './DSActivityCard';

const meta = {
  title: 'Cards/DSActivityCard',
  component: DSActivityCard,
  args: { imageSource: picture, title: 'What fibre does for your gut', info: ['Learn', null, '5 min'] },
} satisfies Meta<typeof DSActivityCard>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const States: Story = {
  render: (args) => (
    <Showcase
      states={{
        new: <DSActivityCard {...args} infoStatus="new" />,
        overdue: <DSActivityCard {...args} infoStatus="overdue" info="Due on Monday" />,
        completed: <DSActivityCard {...args} isCompleted />,
      }}
    />
  ),
};
