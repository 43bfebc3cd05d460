import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import picture from 'assets/images/core-loop/plant-foods.png';

import { DSVideoThumbnailCard } from './DSVideoThumbnailCard';

const meta = {
  title: 'Cards/DSVideoThumbnailCard',
  component: DSVideoThumbnailCard,
  args: {
    source: picture,
    duration: 105,
    width: '100%',
    accessibilityLabel: 'Your gut health results',
    leftItemProps: { variant: 'primary', size: 'm', text: 'Watch now', iconName: 'Play' },
  },
} satisfies Meta<typeof DSVideoThumbnailCard>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const WithoutButton: Story = {
  args: { leftItemProps: undefined, rightItemProps: { variant: 'quaternary', size: 'm' } },
};
