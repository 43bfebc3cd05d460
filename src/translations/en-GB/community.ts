import type { community } from '../en/community';
import type { BritishTexts } from '../types';

export const britishCommunity: BritishTexts<typeof community> = {
  community: {
    'top-navigation': { 'favourite-button': { 'accessibility-label': 'Favourite' } },
    guidelines: { 'practice-kindness': { title: 'Practise kindness' } },
  },
};
