/** What all reports of a failure on the way from a photo to a logged meal have in common. */
export const photoLoggingReport = {
  title: 'Core-Loop Error',
  tags: { module: 'core-loop', feature: 'photo-logging' },
};
