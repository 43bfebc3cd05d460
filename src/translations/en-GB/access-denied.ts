import type { accessDenied } from '../en/access-denied';
import type { BritishTexts } from '../types';

export const britishAccessDenied: BritishTexts<typeof accessDenied> = {
  'access-denied': {
    'rejoin-cards': {
      scores: { title: 'Personalised food scores' },
      programs: { title: 'Programmes at your own pace' },
    },
  },
};
