export const freemiumHome = {
  'freemium-home-screen': {
    'log-button': {
      'accessibility-label': 'Log a meal',
      'accessibility-hint': 'Opens the camera to log a meal',
    },
  },
};
