import { britishNutrition } from '../en-GB/nutrition';
import { addTexts } from '../tables';

/** Amounts and what is in them. */
export const nutrition = {
  units: {
    abbreviation: {
      g: 'g',
      kg: 'kg',
      oz: 'oz',
      lb: 'lb',
      ml: 'ml',
      l: 'l',
      'fl oz': 'fl oz',
      pt: 'pt',
      'us cup': 'cup',
      'us fl oz': 'fl oz',
      'us pt': 'pt',
      'us tsp': 'tsp',
      'us tbsp': 'tbsp',
    },
  },
  'nutritional-info-row': { carbs: 'Carbs', fats: 'Fats', protein: 'Protein', fibre: 'Fiber' },
} as const;

addTexts(nutrition, britishNutrition);

type Texts = typeof nutrition;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
