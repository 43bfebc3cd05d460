import type { ServerChoice, ServerComponent, ServerForm } from '~/services/forms/transform-form';

/** A form, as the app receives it. Both versions of the format are in use. */
export interface Form extends ServerForm {
  version: 1 | 2;
}

const choices = (...texts: string[]) =>
  texts.map((text, index): ServerChoice => ({
    choiceId: String.fromCharCode(97 + index),
    text,
    answerText: text,
  }));

const likeIt = choices('Very much', 'It’s all right', 'Not yet');

/** Questions that each weekly reflection asks, so that the app can show how the answers have changed. */
export const FEELINGS = [
  { type: 'ENERGY', question: 'energy', text: 'Your energy', ends: ['Flat', 'Full'], better: 'INCREASE' },
  { type: 'MOOD', question: 'mood', text: 'Your mood', ends: ['Low', 'Bright'], better: 'INCREASE' },
  {
    type: 'HUNGER',
    question: 'hunger',
    text: 'Your hunger between meals',
    ends: ['None', 'Strong'],
    better: 'DECREASE',
  },
  { type: 'SLEEP', question: 'sleep', text: 'Your sleep', ends: ['Restless', 'Deep'], better: 'INCREASE' },
] as const;

/** Don't change the ids of these forms: the developer menu opens them by id. */
export const forms: Form[] = [
  {
    id: 'e298f175-90f4-4a92-8fe7-8c9bf74e1814',
    version: 1,
    title: 'How do you like the app?',
    pages: [
      {
        id: 'like',
        components: [
          {
            type: 'textBlock',
            title: 'Hello {{ firstName }}! How do you like the app?',
            body: 'Two short questions, and you’re done.',
            isCentered: true,
          },
          { type: 'singleSelectText', questionId: 'like', choices: likeIt },
        ],
        cta: { text: 'Next' },
        nextPageId: 'often',
      },
      {
        id: 'often',
        components: [
          {
            type: 'slider',
            questionId: 'often',
            body: 'How many days a week do you open the app?',
            sliderConfig: { first: 0, last: 7, increment: 1 },
            sliderEndpointLabels: ['Never', 'Every day'],
          },
          { type: 'footnote', body: 'Your answers help us make the app better.' },
        ],
        cta: { text: 'Send' },
      },
    ],
  },
  {
    id: 'J0k6ECRJRc6vn-VJ7ML32Q',
    version: 2,
    title: 'How was your week?',
    pages: [
      {
        id: 'week',
        components: [
          { type: 'textBlock', title: 'How did this week go?' },
          { type: 'singleSelectText', questionId: 'week', choices: choices('Well', 'So-so', 'It was hard') },
        ],
        cta: { text: 'Next' },
        nextPageId: 'feeling',
        branchCriteria: [{ operator: { operator: 'OR' }, values: { week: ['b', 'c'] }, nextPageId: 'hard' }],
      },
      {
        id: 'hard',
        components: [
          { type: 'textBlock', title: 'What got in the way?' },
          {
            type: 'multiSelectText',
            questionId: 'hard',
            choices: choices('Not enough time', 'Eating out', 'Cravings', 'Something else'),
          },
        ],
        cta: { text: 'Next' },
        nextPageId: 'feeling',
      },
      {
        id: 'feeling',
        components: [
          { type: 'textBlock', title: 'How did you feel?' },
          ...FEELINGS.map(({ question, text, ends }): ServerComponent => ({
            type: 'slider',
            questionId: question,
            body: text,
            sliderConfig: { first: 0, last: 10, increment: 1 },
            sliderEndpointLabels: [...ends],
          })),
        ],
        cta: { text: 'Next' },
        nextPageId: 'proud',
      },
      {
        id: 'proud',
        components: [
          {
            type: 'card',
            title: 'Everyone has hard weeks',
            label: 'You came back, and that counts.',
            visibilityCriteria: { operator: { operator: 'OR' }, values: { week: ['b', 'c'] } },
          },
          { type: 'textBlock', title: 'Try one of these next week' },
          {
            type: 'numberedList',
            list: [
              'Add one plant to your breakfast',
              'Walk for ten minutes after a meal',
              'Eat one meal without a screen',
            ],
          },
        ],
        cta: { text: 'Done' },
      },
    ],
  },
];
