export const studyStartDate = {
  'select-study-start-date': {
    'completed-task-title': 'Your tests start {{date}}',
    'completed-task-title-no-date': "You've picked a start date",
  },
};
