import { addTexts } from '../tables';

const taskScreens = {
  'holding-page-content': {
    'review-instructions': 'Review instructions',
    'edit-task': 'Edit this task',
    'retake-survey': 'Retake this survey',
    'retake-survey-summary': "If you'd like to change your answers, you may retake this survey",
    'preview-instructions': 'Preview instructions',
    'completed-mini-title': 'Task complete · {{date}} at {{time}}',
    'preview-mini-title': 'Complete this task {{date}}',
    'action-sheet-option-delete': 'Mark this task as incomplete',
    'action-sheet-option-cancel': 'Cancel',
    'not-recorded': 'Unable to submit completed event.',
    'not-reset': 'Unable to mark task as incomplete',
  },
  surveys: {
    'no-country': 'No country found in profile',
    'no-form': 'This survey isn’t available in your country yet.',
  },
  'scan-task': {
    'cant-scan': "Can't scan the barcode?",
    'enter-barcode': 'Enter barcode',
    'enter-barcode-manually': 'Enter barcode manually',
  },
  'task-time-measurement': {
    'select-time': 'Select time',
    'enter-exact-time': 'Please enter the exact time.',
    'apply-blood-sensor-heading': 'When did you apply your blood sugar sensor?',
    'blood-test': 'When did you collect your blood sample?',
    'cta-complete': 'Mark this task as complete',
    'cta-confirm-time': 'Confirm time',
    'cta-update': 'Update time',
    'snackbar-task-updated': 'Task details updated',
    'toast-error': 'Please pick a time',
    'toast-to-come': 'That time is in the future',
  },
  'reset-tasks-alert': {
    title: 'Reset task',
    message: 'Are you sure you want to reset this task and mark as incomplete?',
    confirm: 'Confirm',
    cancel: 'Cancel',
  },
} as const;

addTexts(taskScreens);

type Texts = typeof taskScreens;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
