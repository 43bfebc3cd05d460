import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import recipe from 'assets/images/import-recipes/import-recipe-from-url.png';

import { DSExpandableImage } from './DSExpandableImage';

const meta = {
  title: 'Pictures/DSExpandableImage',
  component: DSExpandableImage,
  args: {
    source: recipe,
    style: { aspectRatio: 1.5, borderRadius: 8, width: '100%' },
  },
} satisfies Meta<typeof DSExpandableImage>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const Loading: Story = { args: { isLoading: true } };
