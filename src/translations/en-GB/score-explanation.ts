import type { scoreExplanation } from '../en/score-explanation';
import type { BritishTexts } from '../types';

export const britishScoreExplanation: BritishTexts<typeof scoreExplanation> = {
  'score-explanation-screen': {
    faqs: {
      'faq-1': {
        description:
          'They look at <bold>the whole food</bold> rather than at a single nutrient: its fibre, the quality of its fats and protein, its sugar and salt, and how much energy it packs.\n\nA <bold>meal score</bold> weighs each food by how much of it you eat. A spoonful of dessert hardly counts next to a big salad.',
      },
    },
  },
};
