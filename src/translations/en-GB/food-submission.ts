import type { foodSubmission } from '../en/food-submission';
import type { BritishTexts } from '../types';

export const britishFoodSubmission: BritishTexts<typeof foodSubmission> = {
  'add-food-to-database': {
    splash: {
      exclusions:
        'We can score food items and some supplements (protein powders and fibre supplements). We don’t score supplements with not a lot of macronutrients (such as vitamins and cod-liver oil tablets).',
    },
  },
  'could-not-score-food-screen': {
    reason:
      'We can only score foods with enough calories, fat, carbohydrate, protein or fibre. You can log a similar food in your diary instead.',
  },
};
