export const searchScreen = {
  'search-screen': {
    'photo-logging': {
      'meal-recognition-error': 'We couldn’t read your photo. Please try again.',
    },
  },
};
