import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { KivActivityIndicator } from './KivActivityIndicator';

const meta = {
  title: 'Visuals/KivActivityIndicator',
  component: KivActivityIndicator,
  args: { size: 'small' },
} satisfies Meta<typeof KivActivityIndicator>;

export default meta;

export const Default: StoryObj<typeof meta> = {};
