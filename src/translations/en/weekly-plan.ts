export const weeklyPlan = {
  'weekly-plan': {
    'recipe-details': {
      feedback: { 'very-bad': 'Awful', bad: 'Bad', ok: 'Okay', great: 'Great', amazing: 'Amazing' },
    },
  },
};
