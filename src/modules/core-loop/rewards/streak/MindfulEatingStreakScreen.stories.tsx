import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { ScreenStage } from '~/shared/gallery/ScreenStage';
import { setReward } from '~/store/slices/core-loop';

import { sampleRewards } from '../sample-rewards';

const meta = {
  title: 'Core loop/Streak',
  component: ScreenStage,
  parameters: { layout: 'fullscreen' },
  args: {
    name: 'MindfulEatingStreak',
    screen: async () => (await import('./MindfulEatingStreakScreen')).MindfulEatingStreakScreen,
  },
} satisfies Meta<typeof ScreenStage>;

export default meta;
type Story = StoryObj<typeof meta>;

export const FirstDay: Story = { args: { before: [setReward(sampleRewards.first)] } };
export const RepairedYesterday: Story = { args: { before: [setReward(sampleRewards.typical)] } };
export const OverAYear: Story = { args: { before: [setReward(sampleRewards.best)] } };
