export const storyVideo = {
  'story-carousel': {
    'video-not-found': 'The selected video could not be found. Our engineers have been notified.',
  },
};
