export const recipeImport = {
  'recipe-import': {
    feedback: {
      'response-0': 'Not at all',
      'response-1': 'Not very',
      'response-2': 'Somewhat',
      'response-3': 'Very',
      'response-4': 'Extremely',
    },
  },
};
