import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import photo from 'assets/images/pre-defined-meals/stir-fry.jpeg';

import { ScreenStage } from '~/shared/gallery/ScreenStage';
import { setReward } from '~/store/slices/core-loop';

import { sampleRewards } from '../sample-rewards';

const meta = {
  title: 'Core loop/Rewards breakdown',
  component: ScreenStage,
  parameters: { layout: 'fullscreen' },
  args: {
    name: 'RewardsBreakdown',
    screen: async () => (await import('./RewardsBreakdownScreen')).RewardsBreakdownScreen,
  },
} satisfies Meta<typeof ScreenStage>;

export default meta;
type Story = StoryObj<typeof meta>;

const meal = (mealScore: number) => ({ mealScore, mealImageSource: String(photo) });

export const Typical: Story = { args: { before: [setReward(sampleRewards.typical)], params: meal(72) } };
export const FirstMeal: Story = { args: { before: [setReward(sampleRewards.first)], params: meal(41) } };
export const BestMeal: Story = { args: { before: [setReward(sampleRewards.best)], params: meal(98) } };
export const WithoutPhotoOrReward: Story = { args: { params: { mealScore: 12, hasReward: false } } };
