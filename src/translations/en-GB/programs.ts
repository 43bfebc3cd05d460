import type { programs } from '../en/programs';
import type { BritishTexts } from '../types';

export const britishPrograms: BritishTexts<typeof programs> = {
  programs: {
    'overview-screen': { cta: 'Start the programme' },
    reflection: { completed: { 'button-text': 'Back to the programme' } },
    'onboarding-modal': { subtitle: 'Programmes turn what you know about yourself into habits.' },
  },
};
