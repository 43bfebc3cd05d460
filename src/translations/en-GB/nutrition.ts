import type { nutrition } from '../en/nutrition';
import type { BritishTexts } from '../types';

export const britishNutrition: BritishTexts<typeof nutrition> = {
  'nutritional-info-row': { fibre: 'Fibre' },
};
