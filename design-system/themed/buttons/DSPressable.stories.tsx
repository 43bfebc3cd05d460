import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { DSText } from '../text/DSText';
import { DSPressable } from './DSPressable';

const meta = {
  title: 'Design System/Utility Components/Pressable',
  component: DSPressable,
  args: { scale: 0.95, curveType: 'productive', duration: 200, disabled: false },
  argTypes: {
    scale: { control: 'number', description: 'Scale value when pressed' },
    curveType: {
      control: 'radio',
      options: ['productive', 'expressive'],
      description: 'Motion curve type for transform',
    },
    duration: { control: 'number', description: 'Animation duration in milliseconds' },
    disabled: { control: 'boolean' },
    onPress: { action: 'onPress' },
    onPressIn: { action: 'onPressIn' },
    onPressOut: { action: 'onPressOut' },
  },
} satisfies Meta<typeof DSPressable>;

export default meta;

export const Playground: StoryObj<typeof meta> = {
  render: (args) => (
    <DSPressable
      {...args}
      style={{ backgroundColor: args.disabled ? '#999' : '#007AFF', borderRadius: 8, padding: 24 }}
    >
      <DSText typography="interfaceM" color="alwaysLight" textAlign="center">
        {args.disabled ? 'Disabled' : 'Press Me'}
      </DSText>
    </DSPressable>
  ),
};
