import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import importRecipeFromUrl from 'assets/images/import-recipes/import-recipe-from-url.png';

import { Showcase } from '../../gallery/Showcase';
import { DSImage } from './DSImage';

const drawing = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 2 1"><circle cx="1" cy=".5" r=".5" fill="tomato"/></svg>',
)}#.svg`;

const meta = {
  title: 'Visuals/DSImage',
  component: DSImage,
  args: { source: importRecipeFromUrl, style: { width: 160, height: 80, borderRadius: 8 } },
} satisfies Meta<typeof DSImage>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const States: Story = {
  render: (args) => (
    <Showcase
      states={{
        contained: <DSImage {...args} resizeMode="contain" />,
        stretched: <DSImage {...args} resizeMode="stretch" />,
        'under an overlay': <DSImage {...args} isOverlayEnabled />,
        loading: <DSImage {...args} isLoading />,
        drawing: <DSImage {...args} source={{ uri: drawing }} />,
      }}
    />
  ),
};
