import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { DSRadioButton } from './DSRadioButton';

const meta = {
  title: 'Buttons/DSRadioButton',
  component: DSRadioButton,
  args: { isSelected: true, size: 'L' },
} satisfies Meta<typeof DSRadioButton>;

export default meta;

export const Default: StoryObj<typeof meta> = {};
