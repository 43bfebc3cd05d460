import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { ScreenStage } from '~/shared/gallery/ScreenStage';

const meta = {
  title: 'Core loop/Score explanation',
  component: ScreenStage,
  parameters: { layout: 'fullscreen' },
  args: {
    name: 'ScoreExplanation',
    screen: async () => (await import('./ScoreExplanationScreen')).ScoreExplanationScreen,
  },
} satisfies Meta<typeof ScreenStage>;

export default meta;

export const Default: StoryObj<typeof meta> = {};
