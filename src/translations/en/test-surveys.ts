import { britishTestSurveys } from '../en-GB/test-surveys';
import { addTexts } from '../tables';

export const testSurveys = {
  'advanced-health-assessment-survey-task': {
    'mini-title': 'Your advanced health assessment',
    'title-1': 'Help advance science for all',
    'body-1':
      'Help us progress the understanding of nutrition and health, along with thousands of our other members.\n\nThis should take less than 15 minutes to complete.',
    cta: 'Complete your profile',
  },
  'health-assessment-survey-task': {
    'mini-title': 'Complete your profile',
    'title-1': 'We need some information about your health',
    'body-1':
      'Set aside 15 minutes to complete your health profile. For us to calculate your results and provide accurate advice, completion is essential.',
    cta: 'Complete your profile',
  },
  'describe-diet-task': {
    'holding-title': 'Tell us about your diet',
    'mini-title': 'Your diet assessment',
    title: 'We want to understand your regular diet',
    description: "We'll use your answers to give you personalized food advice when your results are ready.",
    'cta-tell-us': 'Get started',
  },
} as const;

addTexts(testSurveys, britishTestSurveys);

type Texts = typeof testSurveys;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
