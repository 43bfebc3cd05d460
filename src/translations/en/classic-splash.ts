export const classicSplash = {
  'classic-splash': { failure: 'We couldn’t load your profile' },
};
