import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Showcase } from '../../gallery/Showcase';
import { DSText } from '../text/DSText';
import { DSColors } from '../tokens/colors';
import { DSPressableScale } from './DSPressableScale';

const meta = {
  title: 'Touch/DSPressableScale',
  component: DSPressableScale,
  args: {
    children: <DSText typography="p2Regular">Hold me</DSText>,
    style: { backgroundColor: DSColors.surfaceSecondary, borderRadius: 8, padding: 24 },
  },
} satisfies Meta<typeof DSPressableScale>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const Scales: Story = {
  render: (args) => (
    <Showcase
      states={{
        grows: <DSPressableScale {...args} scale={1.02} />,
        'stays still': <DSPressableScale {...args} scale={1} />,
        disabled: <DSPressableScale {...args} disabled />,
      }}
    />
  ),
};
