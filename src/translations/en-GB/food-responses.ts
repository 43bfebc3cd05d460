import type { foodResponses } from '../en/food-responses';
import type { BritishTexts } from '../types';

export const britishFoodResponses = {
  'food-responses-card': { 'factor-title': { fibre: 'Fibre' } },
} satisfies BritishTexts<typeof foodResponses>;
