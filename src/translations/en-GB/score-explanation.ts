import type { scoreExplanation } from '../en/score-explanation';
import type { BritishTexts } from '../types';

export const britishScoreExplanation: BritishTexts<typeof scoreExplanation> = {
  'score-explanation-screen': {
    faqs: {
      'faq-1': {
        description:
          'Our scores look at <bold>the whole food</bold>, not just one nutrient: fibre, the quality of fats and protein, sugar, salt, and how the food was processed.\n\nIn a <bold>meal score</bold>, a food counts for more if you eat a lot of it, or if it’s high in calories. So a slice of cake counts for more than its size suggests.',
      },
      'faq-2': {
        description:
          'Processing is one part of the <bold>score</bold>: it takes points off, but fibre or good fats can make up for some of them. The <bold>processing risk</bold> only looks at how a food was made.\n\nGood score but high risk? Eat that food now and then, not every day.',
      },
    },
  },
};
