export const searchScreen = {
  'search-screen': {
    title: 'Search',
    'photo-logging': {
      'meal-recognition-error': 'We couldn’t read your photo. Please try again.',
    },
  },
};
