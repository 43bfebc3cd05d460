/** Title and tags that error reports about logging a photo have in common. */
export const photoLoggingReport = {
  title: 'Core-Loop Error',
  tags: { module: 'core-loop', feature: 'photo-logging' },
};
