import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { View } from 'react-native';

import { DSIcon } from '../icon/DSIcon';
import { DSText } from '../text/DSText';
import { DSTabs } from './DSTabs';

const contentOf = (name: string) =>
  Array.from({ length: 30 }, (_, index) => (
    <DSText key={index} typography="p2Light">{`${name} ${index + 1}`}</DSText>
  ));

const meta = {
  title: 'Navigation/DSTabs',
  component: DSTabs,
  args: {
    tabs: ['Foods', 'Recipes', 'My meals'].map((title) => ({ title, content: contentOf(title) })),
  },
  decorators: [
    (Story) => (
      <View style={{ height: 240 }}>
        <Story />
      </View>
    ),
  ],
} satisfies Meta<typeof DSTabs>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const LastTabFirst: Story = { args: { initialIndex: 2 } };

export const TitlesOfItsOwn: Story = {
  args: {
    renderTitle: (title, isActive) => (
      <DSIcon
        name={title === 'Recipes' ? 'Cooking' : 'Apple'}
        color={isActive ? 'textPrimary' : 'textQuaternary'}
      />
    ),
  },
};
