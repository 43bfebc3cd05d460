import type { scoreExplanation } from '../en/score-explanation';
import type { BritishTexts } from '../types';

export const britishScoreExplanation: BritishTexts<typeof scoreExplanation> = {
  'score-explanation-screen': {
    faqs: {
      'faq-1': {
        description:
          'They look at <bold>the whole food</bold> rather than at a single nutrient: its fibre, the quality of its fats and protein, its sugar and salt, and how it was processed.\n\nA <bold>meal score</bold> weighs each food by how much of it you eat and how much energy it brings. So a slice of cake counts for more than its size.',
      },
      'faq-2': {
        description:
          'Processing is one part of the <bold>score</bold>: it takes points off, but fibre or good fats can make up for some of them. The <bold>processing risk</bold> looks at how a food was made, and at nothing else.\n\nWhen they disagree, have it now and then rather than every day.',
      },
    },
  },
};
