import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Showcase } from '../../gallery/Showcase';
import { DSCardHeader } from './DSCardHeader';

const meta = {
  title: 'Cards/DSCardHeader',
  component: DSCardHeader,
  args: {
    title: 'Gut microbiome',
    pressableIcon1: { iconName: 'Info', accessibilityLabel: 'About', onPress: () => {} },
  },
} satisfies Meta<typeof DSCardHeader>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const States: Story = {
  render: (args) => (
    <Showcase
      states={{
        'with a subtitle and two icons': (
          <DSCardHeader {...args} subtitle="Your score" pressableIcon2={{ iconName: 'Bell' }} />
        ),
        'with a body': <DSCardHeader {...args} body="How many good and bad bugs live in your gut" />,
      }}
    />
  ),
};
