export const communityChat = {
  'community-chat': {
    'top-nav-access': {
      'accessibility-label': 'Community Group',
      'accessibility-hint': 'Opens the Community Group chat',
    },
  },
};
