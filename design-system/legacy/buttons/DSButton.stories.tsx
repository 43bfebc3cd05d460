import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { DSButton } from './DSButton';

// A model for other stories: the default one has controls for every property, the others show what
// can't be set there, or several states at once.
const meta = {
  title: 'Buttons/DSButton',
  component: DSButton,
  args: { variant: 'primary', size: 'xl', text: 'Save meal' },
} satisfies Meta<typeof DSButton>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};
