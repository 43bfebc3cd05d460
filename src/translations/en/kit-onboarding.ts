import { addTexts } from '../tables';

const kitOnboarding = {
  'check-notifications': {
    title: 'Get reminders to stay on track',
    body: 'Reminders can help you achieve your goals & complete your tests accurately. People who enable them have a better chance of success.',
    decline: 'No thanks',
    accept: 'Enable notifications',
  },
} as const;

addTexts(kitOnboarding);

type Texts = typeof kitOnboarding;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
