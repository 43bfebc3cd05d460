import { addTexts } from '../tables';

const bands = {
  'label-bad': 'Bad',
  'label-poor': 'Poor',
  'label-good': 'Good',
  'label-excellent': 'Excellent',
} as const;

const higherRatio =
  'You have a higher ratio of “good” to “bad” gut bacteria than most people. This is linked to better blood sugar and blood fat control. Eating well helps keep that ratio high.';

const noDiagnosis =
  'This result isn’t a diagnosis, so don’t change your medication because of it. If you’re worried, show the result to your doctor.';

/** Explains the score of each test result. */
const resultsScoreCards = {
  'microbiome-score-card': {
    ...bands,
    'card-header': 'Your microbiome score',
    'header-bad': 'Is bad, but don’t worry it’s just your starting point.',
    'header-poor': 'Is poor, but don’t worry it’s just your starting point.',
    'header-good': 'Is good, keep up the hard work!',
    'header-excellent': 'Is excellent, keep up the good work!',
    'what-does-this-mean': 'What does this mean?',
    'text-body-bad':
      'You have a lower ratio of “good” to “bad” gut bacteria than most people. Your gut can change within weeks, and we’ll help you improve it.',
    'text-body-good': higherRatio,
    'text-body-excellent': higherRatio,
  },
  'blood-sugar-score-card': {
    ...bands,
    'header-bad': 'Your blood sugar control is <italic>bad</italic>',
    'header-poor': 'Your blood sugar control is <italic>poor</italic>',
    'header-good': 'Your blood sugar control is <italic>good</italic>',
    'header-excellent': 'Your blood sugar control is <italic>excellent</italic>',
    'what-does-this-mean': 'What does this mean?',
    'text-body-bad': `You’re more prone to large blood sugar spikes after eating carb-rich foods.\n\nAfter a meal, your body takes longer than most to clear sugar from your blood.\n\nWe’ll help you manage how your body responds to food, in a way that works for you. ${noDiagnosis}`,
    'text-body-good': `You’re less prone to large blood sugar spikes after eating carb-rich foods.\n\nAfter a meal, your body is quick to clear sugar from your blood.\n\nHow your body responds to food still matters for your overall health, and we’ll help you manage it. ${noDiagnosis}`,
  },
  'blood-fat-score-card': {
    ...bands,
    'header-bad': 'Your blood fat control is <italic>bad</italic>',
    'header-poor': 'Your blood fat control is <italic>poor</italic>',
    'header-good': 'Your blood fat control is <italic>good</italic>',
    'header-excellent': 'Your blood fat control is <italic>excellent</italic>',
    'what-does-this-mean': 'What does this mean?',
    'text-body-bad': `You’re more prone to large rises in blood fat after eating high-fat foods.\n\nAfter a meal, your body takes longer than most to clear fat from your blood.\n\nWe’ll help you manage how your body responds to food, in a way that works for you. ${noDiagnosis}`,
    'text-body-good': `You’re less prone to large rises in blood fat after eating high-fat foods.\n\nAfter a meal, your body is quick to clear fat from your blood.\n\nHow your body responds to food still matters for your overall health, and we’ll help you manage it. ${noDiagnosis}`,
  },
} as const;

addTexts(resultsScoreCards);

type Texts = typeof resultsScoreCards;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
