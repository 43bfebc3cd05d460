import { addTexts } from '../tables';

/** Labels below the titles in the to-do list. */
const todo = {
  tasks: {
    'category-label': {
      task: 'Task',
      'set-meal': 'Set {{type}}',
      'efficacy-research': 'Efficacy research',
    },
  },
  'task-descriptors': {
    overdue: 'Overdue',
    'time-overdue': '{{time}} overdue',
    'due-at': 'Due at {{time}}',
    'due-after': 'Due after {{time}}',
    '6-after-sensor': '6 hours after sensor applied',
    '10-after-fasting': 'After 10 hours of fasting',
    'if-before-eating': 'Log only if done before eating',
  },
} as const;

addTexts(todo);

type Texts = typeof todo;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
