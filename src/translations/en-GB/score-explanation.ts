import type { scoreExplanation } from '../en/score-explanation';
import type { BritishTexts } from '../types';

export const britishScoreExplanation: BritishTexts<typeof scoreExplanation> = {
  'score-explanation-screen': {
    faqs: {
      'faq-1': {
        description:
          'They look at <bold>the whole food</bold> rather than at a single nutrient: its fibre, the quality of its fats and protein, its sugar and salt, and how it was processed.\n\nIn a <bold>meal score</bold>, a food counts for more if you eat a lot of it, or if it’s high in calories. So a slice of cake counts for more than its size suggests.',
      },
      'faq-2': {
        description:
          'Processing is one part of the <bold>score</bold>: it takes points off, but fibre or good fats can make up for some of them. The <bold>processing risk</bold> only looks at how a food was made.\n\nIf the two disagree, have the food now and then rather than every day.',
      },
    },
  },
};
