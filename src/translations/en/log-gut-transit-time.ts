export const logGutTransitTime = {
  'log-gut-transit-time': {
    'your-gut-transit-time': 'Your gut transit time',
    log: 'Log',
    'more-info': 'More info',
  },
};
