import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { colorPaths } from '../../gallery/control-choices';
import { DSLoadingSpinner } from './DSLoadingSpinner';

const meta = {
  title: 'Design System/Components/Loading Spinner',
  component: DSLoadingSpinner,
  args: { color: 'typography.default', duration: 'heavy', size: 'S' },
  argTypes: {
    color: { control: 'select', options: colorPaths, description: 'Stroke color of the spinner icon' },
    duration: {
      control: 'radio',
      options: ['quick', 'nimble', 'balanced', 'heavy', 'slow'],
      description: 'Time in ms for one full rotation',
    },
    size: {
      control: 'radio',
      options: ['XS', 'S', 'M', 'L', 'XL'],
      description: 'Size of the icon spinner',
    },
  },
} satisfies Meta<typeof DSLoadingSpinner>;

export default meta;

export const Playground: StoryObj<typeof meta> = {};
