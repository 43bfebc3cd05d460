import type { firstMeal } from '../en/first-meal';
import type { BritishTexts } from '../types';

export const britishFirstMeal: BritishTexts<typeof firstMeal> = {
  'do-you-have-food': {
    celebration: { default: 'You can practise mindful eating by taking a photo of your meal' },
  },
};
