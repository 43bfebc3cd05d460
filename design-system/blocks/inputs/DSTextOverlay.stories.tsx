import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { View } from 'react-native';

import { DSColors } from '../tokens/colors';
import { DSTextOverlay } from './DSTextOverlay';

const meta = {
  title: 'Texts/DSTextOverlay',
  component: DSTextOverlay,
  args: { topLine: 'Your gut is', middleLineCallout: 'thriving', bottomLine: 'on more plants' },
  decorators: [
    (Story) => (
      <View style={{ backgroundColor: DSColors.tealDecorative, height: 360 }}>
        <Story />
      </View>
    ),
  ],
} satisfies Meta<typeof DSTextOverlay>;

export default meta;

export const Default: StoryObj<typeof meta> = {};
