import type { reflection } from '../en/reflection';
import type { BritishTexts } from '../types';

export const britishReflection: BritishTexts<typeof reflection> = {
  reflection: {
    'question-times-poop-today': 'How many times did you poo today?',
    'poop-types': 'What type of poo did you have today? Select as many types as necessary.',
  },
};
