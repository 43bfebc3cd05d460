import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { View } from 'react-native';

import { DSToast } from './DSToast';

const meta = {
  title: 'Messages/DSToast',
  component: DSToast,
  args: { message: 'Meal saved', icon: 'Tick', timeout: null },
  decorators: [
    (Story) => (
      <View style={{ height: 320 }}>
        <Story />
      </View>
    ),
  ],
} satisfies Meta<typeof DSToast>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const WithActions: Story = {
  args: {
    message: 'Your meal has been deleted from today',
    CTA1: { label: 'Undo' },
    CTA2: { label: 'Help' },
  },
};

export const AtTheTop: Story = { args: { position: 'top', message: 'You are offline', icon: undefined } };
