/** Texts of the screens where members change their answers about sleep and exercise. */
export const editAnswers = {
  edit: {
    add: 'Add',
    edit: 'Edit',
    save: 'Save',
    update: 'Update my information',
    unanswered: {
      sleep: 'Please answer each question',
      'activity-level': 'Please answer each question. To enter zero, tap the 0',
    },
    'add-success': 'Your information has been added',
    'edit-success': 'Your information has been updated',
    sleep: {
      title: 'Your sleep',
      'sleep-question-1': {
        prompt: 'On DAYS OFF (weekend or work-free days), what time do you typically wake up?',
        label: 'Wake up',
      },
      'sleep-question-2': {
        prompt: 'For the remainder of the week (or working days), what time do you typically wake up?',
        label: 'Wake up',
      },
      'sleep-question-3': {
        prompt: 'On DAYS OFF (weekend or work-free days), what time do you typically fall asleep?',
        label: 'Fall asleep',
      },
      'sleep-question-4': {
        prompt: 'For the remainder of the week (or working days), what time do you typically fall asleep?',
        label: 'Fall asleep',
      },
    },
    exercise: {
      title: 'Your activity levels',
      'moderate-vigorous': {
        question:
          'During the last 7 days, how much time did you spend performing moderate-vigorous activities?',
        description:
          'These are activities that make you breathe harder than normal, such as brisk walking, cycling or running. Only count those that lasted at least 10 minutes at a time.',
      },
      'resistance-exercise': {
        question: 'During the last 7 days, how much time did you spend performing resistance exercise?',
        description:
          'These are exercises that strengthen your muscles, such as lifting weights or push-ups. Only count those that lasted at least 10 minutes at a time.',
      },
      sitting: {
        question: 'On average, how much time do you spend sitting on most weekdays?',
        description: '',
      },
    },
  },
  'hours-minutes': {
    hours: 'Hours',
    minutes: 'Minutes',
    clear: 'Clear',
    'error-nan': "'{{ input }}' is not a number",
    'error-overflow': "'{{ input }}' should be less than {{ max }}",
  },
  'time-picker': { placeholder: 'Choose your time', done: 'Done' },
} as const;
