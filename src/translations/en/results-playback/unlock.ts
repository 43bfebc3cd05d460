/** Texts that members see when new results arrive. */
export const unlock = {
  'metabolic-onboarding': {
    'title-1': 'You’ve unlocked personalized scores, diet insights, and more!',
    'body-1':
      'Foods and meals now have personal scores from 0 to 100. The higher the score, the better the food is for you.',
    announcement: {
      'title-1': 'Where do the scores come from?',
      'body-1': 'Your scores combine your own test results with nutrition science.',
    },
    'title-2': 'Your gut microbiome results are on their way',
    'body-2':
      'The lab needs more time for your gut results. We’ll let you know when they’re in. They’ll make your scores even more precise.',
    'title-3': 'You’re not in this alone',
    'body-3': 'Join KIV Clubs to share recipes, ask questions, and meet other members.',
    'button-3': 'Unlock my results',
  },
  'microbiome-onboarding': {
    'title-1': 'Your gut microbiome results are here!',
    'body-1': 'See how healthy your gut is, and which good and bad bacteria live in it.',
    'title-2': 'Your scores are more precise now',
    'body-2': 'We now factor in your gut bacteria, so some of your foods may have new scores.',
    'title-3': 'Improve your gut health',
    'body-3': 'Find out which foods help your good bacteria, and which hold them back.',
  },
  celebration: {
    'generic-header': 'Your results are unlocked!',
    'generic-title': 'What’s new for you',
    'microbiome-header': 'Your gut results are unlocked!',
    'microbiome-title': 'What’s new for you',
    'science-backed-programs': 'Science-backed programs',
    'personalised-food-scores': 'Personalized food scores',
    'tailored-recipes': 'Recipes for you',
    'kiv-communities': 'KIV Clubs',
    'more-precise-scores': 'More precise food scores',
    'personalised-gut-boosters': 'Personalized Gut Boosters',
    'personalised-gut-suppressors': 'Personalized Gut Suppressors',
    'microbiome-health-score': 'Your gut microbiome score',
    'cta-label': 'Continue',
  },
} as const;
