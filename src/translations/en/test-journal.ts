export const testJournal = {
  'test-journal': {
    'to-do-list': 'To-do list',
    'task-do-your-blood-test': 'Do your blood test',
    'task-do-your-nightingale-blood-test': 'Do your Nightingale blood test',
    'task-do-your-blood-test-completed': 'Blood test',
    'task-do-your-nightingale-blood-test-completed': 'Do your Nightingale blood test',
  },
};
