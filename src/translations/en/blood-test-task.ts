import { addTexts } from '../tables';

const bloodTestTask = {
  'blood-test-task': {
    'task-descriptor-before-breakfast': 'Before breakfast',
    'task-descriptor-30-mins-after-breakfast': '30 mins after breakfast',
    'task-descriptor-1-hour-after-breakfast': '1 hour after breakfast',
    'task-descriptor-2-hours-after-breakfast': '2 hours after breakfast',
    'task-descriptor-4-hours-after-breakfast': '4 hours after breakfast',
    'task-descriptor-5-hours-after-breakfast': '5 hours after breakfast',
    'task-descriptor-6-hours-after-breakfast': '6 hours after breakfast',
    'task-descriptor-after-experiment': 'After your blood sugar experiment',
  },
} as const;

addTexts(bloodTestTask);

type Texts = typeof bloodTestTask;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
