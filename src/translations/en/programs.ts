export const programs = {
  programs: {
    tasks: {
      'next-task-card': { eyebrow: 'Up next' },
      'progress-toast': {
        'title-in-progress': 'Challenge in progress',
        scan: '{{currentProgress}} of {{targetProgress}} scanned',
        log: '{{currentProgress}} of {{targetProgress}} logged',
        save: '{{currentProgress}} of {{targetProgress}} saved',
        default: '{{currentProgress}} of {{targetProgress}} done',
      },
    },
    challenge: {
      status: {
        skipped: 'You skipped this challenge',
        completed: 'Challenge completed',
        locked: 'Done for today. Next one in {{hours}} h {{mins}} min',
        'in-progress': 'Your challenge',
      },
      'progress-screen': {
        progress: '{{currentProgress}} of {{targetProgress}} done',
        'progress-complete': 'All done',
        'progress-skipped': 'Skipped',
        'history-action-log': 'Logged',
        'history-action-scan': 'Scanned',
        'history-action-save': 'Saved',
        'history-today': '{{action}} today',
        'history-yesterday': '{{action}} yesterday',
        'history-x-days-ago': '{{action}} {{daysAgo}} days ago',
      },
    },
  },
};
