import type { improve } from '../en/improve';
import type { BritishTexts } from '../types';

export const britishImprove: BritishTexts<typeof improve> = {
  improve: {
    advice: { FIBRE: { title: 'Fibre' } },
    plenta: { body: 'Each Plenta serving adds 5g of biome-friendly fibre to your diet' },
  },
};
