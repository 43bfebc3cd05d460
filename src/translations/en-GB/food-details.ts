import type { foodDetails } from '../en/food-details';
import type { BritishTexts } from '../types';

export const britishFoodDetails: BritishTexts<typeof foodDetails> = {
  'score-disclaimer': {
    'herbs-and-spices-body': 'There is not enough evidence yet to personalise herbs and spices.',
    'supplements-nutritional-title': 'Fibre & protein powders',
    'supplements-nutritional-body':
      'There is not enough evidence to tell plant from animal powders, or to personalise their scores.',
  },
  'food-details': {
    'food-facts': {
      sugar: {
        body: '<bold>What counts as sugar?</bold>\nMostly what was added. The sugar inside whole fruit, vegetables, whole grains and plain milk counts for little.\n\n<bold>What’s the impact on health?</bold>\nWithout fibre around it, sugar reaches your blood quickly. A lot of it harms your teeth and your metabolism.',
      },
      fibre: {
        title: 'Fibre',
        body: '<bold>What is fibre?</bold>\nIt is the part of plants that only the microbes in your gut can break down.\n\n<bold>What’s the impact on health?</bold>\nFibre feeds good bacteria, steadies your blood sugar and protects your heart.',
      },
    },
  },
};
