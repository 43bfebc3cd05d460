export const journal = {
  journal: {
    today: 'Today',
    yesterday: 'Yesterday',
    tomorrow: 'Tomorrow',
    'task-processing-problem': {
      title: 'Oops. This task is not available right now.',
      body: 'Try closing and opening the app again and update to the latest version. Our engineers have been notified',
    },
  },
};
