import type { levelProgress } from '../en/level-progress';
import type { BritishTexts } from '../types';

export const britishLevelProgress: BritishTexts<typeof levelProgress> = {
  'user-journey-screen': { 'journey-reward-items': { fibre: 'Fibre' } },
};
