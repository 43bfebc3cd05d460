import type { foodDetails } from '../en/food-details';
import type { BritishTexts } from '../types';

export const britishFoodDetails: BritishTexts<typeof foodDetails> = {
  'score-disclaimer': {
    'herbs-and-spices-body':
      'There isn’t enough evidence yet to personalise the scores for herbs and spices.',
    'supplements-nutritional-title': 'Fibre & protein powders',
    'supplements-nutritional-body':
      'There isn’t enough evidence to score plant and animal powders differently, or to personalise their scores.',
  },
  'food-details': {
    'food-facts': {
      sugar: {
        body: '<bold>What counts as sugar?</bold>\nThis mainly measures added sugar. Sugar in whole fruit, vegetables, whole grains and plain milk counts for less.\n\n<bold>What’s the impact on health?</bold>\nWithout fibre, sugar reaches your blood quickly. A lot of sugar harms your teeth and your metabolism.',
      },
      fibre: {
        title: 'Fibre',
        body: '<bold>What is fibre?</bold>\nIt’s the part of plants that only the microbes in your gut can break down.\n\n<bold>What’s the impact on health?</bold>\nFibre feeds good bacteria, steadies your blood sugar and protects your heart.',
      },
    },
  },
};
