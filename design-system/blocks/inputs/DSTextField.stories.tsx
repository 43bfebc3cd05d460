import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { View } from 'react-native';

import { DSColors } from '../tokens/colors';
import { DSTextField } from './DSTextField';

const meta = {
  title: 'Inputs/DSTextField',
  component: DSTextField,
  args: { variant: 'secondary', placeholder: 'Search foods', textInputLeftIcon: 'Search' },
  render: function SearchField(args) {
    const [text, setText] = useState(args.value ?? '');
    return <DSTextField {...args} value={text} onChangeText={setText} />;
  },
} satisfies Meta<typeof DSTextField>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const WithButtons: Story = {
  args: {
    value: 'Chickpeas',
    leftIconButton: {
      iconName: 'ArrowLeftSmallCentreAligned',
      size: 'm',
      variant: 'quinary',
      accessibilityLabel: 'Go back',
    },
  },
};

export const OnColour: Story = {
  args: { variant: 'primary' },
  decorators: [
    (Story) => (
      <View style={{ backgroundColor: DSColors.surfaceSecondary, padding: 16 }}>
        <Story />
      </View>
    ),
  ],
};
