import type { planning } from '../en/planning';
import type { BritishTexts } from '../types';

export const britishPlanning: BritishTexts<typeof planning> = {
  planning: {
    recipes: {
      'add-custom-recipe-to-meal-plan-modal': {
        'empty-plan': {
          body: 'Get started with a personalised meal plan to easily shop and cook. Add this meal as a:',
        },
      },
    },
    'add-recipe': { favourites: { label: 'Favourites' } },
  },
};
