import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { LevelBenefit } from '~/domain/meal/meal-reward';
import { ScreenStage } from '~/shared/gallery/ScreenStage';

const meta = {
  title: 'Core loop/Unlocked rewards',
  component: ScreenStage,
  parameters: { layout: 'fullscreen' },
  args: {
    name: 'UnlockedReward',
    screen: async () => (await import('./UnlockedRewardScreen')).UnlockedRewardScreen,
  },
} satisfies Meta<typeof ScreenStage>;

export default meta;
type Story = StoryObj<typeof meta>;

const details: Partial<Story['args']> = {
  name: 'UnlockedRewardDetails',
  screen: async () => (await import('./UnlockedRewardDetailsScreen')).UnlockedRewardDetailsScreen,
};

export const Fibre: Story = { args: { params: { benefit: LevelBenefit.FIBRE } } };
export const Fat: Story = { args: { params: { benefit: LevelBenefit.HIGH_QUALITY_FAT } } };
export const Protein: Story = { args: { params: { benefit: LevelBenefit.HEALTHY_PROTEIN } } };
export const Plants: Story = { args: { params: { benefit: LevelBenefit.UNIQUE_PLANT_COUNT } } };
export const FibreFoods: Story = { args: { ...details, params: { benefit: LevelBenefit.FIBRE } } };
export const PlantFoods: Story = {
  args: { ...details, params: { benefit: LevelBenefit.UNIQUE_PLANT_COUNT } },
};
export const Avocado: Story = {
  args: {
    name: 'UnlockedRewardPremiumCurrency',
    screen: async () =>
      (await import('./UnlockedRewardPremiumCurrencyScreen')).UnlockedRewardPremiumCurrencyScreen,
    params: { rewardCount: 1 },
  },
};
