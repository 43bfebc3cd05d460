import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { Showcase } from '../../gallery/Showcase';
import { BlackToClearGradientDown } from './BlackToClearGradientDown';

const meta = {
  title: 'Visuals/BlackToClearGradientDown',
  component: BlackToClearGradientDown,
  args: { style: { height: 100, width: '100%' } },
} satisfies Meta<typeof BlackToClearGradientDown>;

export default meta;

export const Default: StoryObj<typeof meta> = {
  render: (args) => (
    <Showcase
      states={{
        down: <BlackToClearGradientDown {...args} />,
        inverted: <BlackToClearGradientDown {...args} isInverted />,
      }}
    />
  ),
};
