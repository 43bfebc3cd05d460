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
    'dietary-requirements': {
      body: "We'll use this info to personalise the recipes that you discover in the plan.",
    },
    'first-plan-modal': {
      standard: {
        body: 'Tap the plus buttons to add meals from your favourites or recommended delicious, high-scoring recipes.',
      },
    },
    'add-recipe': { favourites: { label: 'Favourites' } },
  },
  'user-preferences': {
    'dietary-preferences': {
      body: "We'll use these to recommend personalised recipe options for you",
    },
  },
};
