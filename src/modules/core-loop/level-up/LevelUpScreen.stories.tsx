import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { LevelBenefit, type LevelPurchase } from '~/domain/meal/meal-reward';
import { ScreenStage } from '~/shared/gallery/ScreenStage';
import { setLevelPurchased } from '~/store/slices/core-loop';

const meta = {
  title: 'Core loop/Level up',
  component: ScreenStage,
  parameters: { layout: 'fullscreen' },
  args: { name: 'LevelUp', screen: async () => (await import('./LevelUpScreen')).LevelUpScreen },
} satisfies Meta<typeof ScreenStage>;

export default meta;
type Story = StoryObj<typeof meta>;

const purchaseOf = (currentLevel: number, ...newBenefits: LevelPurchase['newBenefits']) =>
  setLevelPurchased({
    previousLevel: currentLevel - 1,
    currentLevel,
    balanceBeforePurchase: 120,
    balanceAfterPurchase: 70,
    newBenefits,
  });

export const WithBenefit: Story = { args: { before: [purchaseOf(2, LevelBenefit.FIBRE)] } };
export const WithoutBenefit: Story = { args: { before: [purchaseOf(100)] } };
