export const journal = {
  journal: {
    today: 'Today',
    yesterday: 'Yesterday',
    tomorrow: 'Tomorrow',
    'day-with-score': '{{day}}, day score {{score}}',
    'top-bar': { support: 'Support chat', profile: 'Profile' },
    'add-meal-fab': { 'accessibility-label': 'Add meal' },
    'add-meal-onboarding-tooltip': {
      title: 'Log your meals today',
      title_plural: 'Log your meals for the next {{count}} days',
      body: "When your results are ready, we'll give you feedback on your normal diet and advice for things to improve.",
    },
    'task-processing-problem': {
      title: 'Oops. This task is not available right now.',
      body: 'Try closing and opening the app again and update to the latest version. Our engineers have been notified',
    },
  },
};
