import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { ScreenStage } from '~/shared/gallery/ScreenStage';
import { setImageSource, setReward } from '~/store/slices/core-loop';

import { sampleRewards } from '../sample-rewards';

const meta = {
  title: 'Core loop/Rewards collection',
  component: ScreenStage,
  parameters: { layout: 'fullscreen' },
  args: {
    name: 'RewardsCollection',
    screen: async () => (await import('./RewardsCollectionScreen')).RewardsCollectionScreen,
  },
} satisfies Meta<typeof ScreenStage>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Typical: Story = { args: { before: [setReward(sampleRewards.typical)] } };
export const BestMeal: Story = { args: { before: [setReward(sampleRewards.best)] } };
export const ExampleMeal: Story = {
  args: { before: [setReward(sampleRewards.first), setImageSource('pre_defined_meal')] },
};
