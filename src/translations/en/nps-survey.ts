import { addTexts } from '../tables';

const npsSurvey = {
  'nps-survey': {
    submit: 'Submit',
    'satisfied-question': 'How satisfied are you with the KIV experience so far?',
    'satisfied-min': '0 = Not at all',
    'satisfied-max': '10 = Extremely',
    'recommend-question': 'How likely are you to recommend KIV to a friend or family member?',
    'recommend-min': '0 = Not at all',
    'recommend-max': '10 = Extremely',
    'free-text-changes': 'What changes would we need to make for you to give us a 9 or 10 rating?',
    'free-text-response': 'Write your response here',
    'insights-banner-title': 'Have you received your insights reports?',
    'insights-banner-text': 'Tell us what you think of them',
    'mature-banner-title': 'How are you finding KIV so far?',
    'mature-banner-text': 'Tap to let us know',
    thanks: 'Thank you for your feedback.',
  },
} as const;

addTexts(npsSurvey);

type Texts = typeof npsSurvey;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
