import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Showcase } from '../../gallery/Showcase';
import { DSSlider } from './DSSlider';

const meta = {
  title: 'Touch/DSSlider',
  component: DSSlider,
  args: { onValueChange: () => {}, accessibilityLabel: 'How hungry are you?' },
} satisfies Meta<typeof DSSlider>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const States: Story = {
  render: (args) => (
    <Showcase
      states={{
        'at its start': <DSSlider {...args} initProgress={0} />,
        'at its end': <DSSlider {...args} initProgress={10} />,
        'without an answer': <DSSlider {...args} isEmptyAtStart />,
        'of five steps': <DSSlider {...args} maximumValue={5} />,
      }}
    />
  ),
};
