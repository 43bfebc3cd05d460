export const streakHistory = {
  'streak-history': {
    calendar: {
      'accessibility-label-logged':
        'Weekly mindful meal streak calendar. You have logged mindful meals on {{ days }} this week.',
      'accessibility-label-not-logged':
        'Weekly mindful meal streak calendar. You have not logged any mindful meals this week',
    },
  },
};
