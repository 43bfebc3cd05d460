import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';

import { Showcase } from '../../gallery/Showcase';
import { DSTickBox } from './DSTickBox';

const meta = {
  title: 'Controls/DSTickBox',
  component: DSTickBox,
  args: { isTicked: false, hasOutline: true, accessibilityLabel: 'Chickpeas' },
} satisfies Meta<typeof DSTickBox>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {
  render: function Tickable(args) {
    const [isTicked, setIsTicked] = useState(args.isTicked);
    return <DSTickBox {...args} isTicked={isTicked} onChange={setIsTicked} />;
  },
};

export const States: Story = {
  render: (args) => (
    <Showcase
      states={{
        outlined: <DSTickBox {...args} />,
        'outlined, ticked': <DSTickBox {...args} isTicked />,
        'filled, ticked': <DSTickBox {...args} isTicked hasFill />,
        'bare, ticked': <DSTickBox {...args} isTicked hasOutline={false} />,
      }}
    />
  ),
};
