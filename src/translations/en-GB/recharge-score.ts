import type { rechargeScore } from '../en/recharge-score';
import type { BritishTexts } from '../types';

export const britishRechargeScore: BritishTexts<typeof rechargeScore> = {
  'recharge-score-screen': {
    'outlook-card': {
      'title-50-74': 'Your gut’s fuelled for a good day ',
      'description-25-49': 'Add some fibre and protein to your first meal to keep your energy steady.',
    },
    'recharge-drivers': {
      drivers: { fibre: 'Fibre' },
      breakdown: {
        'fibre-title': 'Amount of fibre in the foods you ate',
        'fibre-target-description':
          'Fibre feeds the good bacteria in your gut and slows the flow of sugar into your blood. Most people don’t eat enough of it.',
        'protein-target-description':
          'Protein builds and repairs your muscles and keeps you full. Beans, lentils, fish and nuts also contain healthy fats or fibre.',
      },
    },
  },
};
