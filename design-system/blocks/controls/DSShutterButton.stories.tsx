import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';

import { DSRow } from '../../base/DSRow';
import { DSText } from '../text/DSText';
import { DSColors } from '../tokens/colors';
import { DSShutterButton } from './DSShutterButton';

const meta = {
  title: 'Controls/DSShutterButton',
  component: DSShutterButton,
  args: { onPress: () => {} },
  decorators: [
    (Story) => (
      <DSRow style={{ alignItems: 'center', backgroundColor: DSColors.surfaceInverse, gap: 16, padding: 16 }}>
        <Story />
      </DSRow>
    ),
  ],
} satisfies Meta<typeof DSShutterButton>;

export default meta;
type Story = StoryObj<typeof meta>;

/** Counts the photos. A tap takes one, and so does a long press, or a press that ends outside the button. */
export const Default: Story = {
  render: function Camera(args) {
    const [count, setCount] = useState(0);
    return (
      <>
        <DSShutterButton {...args} onPress={() => setCount((before) => before + 1)} />
        <DSText typography="p2Light" color="textInverse">{`Photos: ${count}`}</DSText>
      </>
    );
  },
};

export const Sizes: Story = {
  render: (args) => (
    <>
      {(['s', 'm', 'l', 'xl', 'xxl'] as const).map((size) => (
        <DSShutterButton key={size} {...args} size={size} />
      ))}
    </>
  ),
};
