/** Texts that members see when new results arrive. */
export const unlock = {
  'metabolic-onboarding': {
    'title-1': 'You’ve unlocked personalized scores, diet insights, and more!',
    'body-1':
      'From now on, foods and meals have a personal score from 0 to 100. The higher the score, the better for you.',
    announcement: {
      'title-1': 'Where do the scores come from?',
      'body-1': 'From your own test results, together with what science knows about food.',
    },
    'title-2': 'Your gut microbiome results are still to come',
    'body-2':
      'The lab needs a little longer for these. We’ll tell you as soon as they’re here, and your scores will get even more precise.',
    'title-3': 'You’re not doing this alone',
    'body-3': 'Join KIV Clubs to share recipes, ask questions, and meet people like you.',
    'button-3': 'Unlock my results',
  },
  'microbiome-onboarding': {
    'title-1': 'Your gut microbiome results are here!',
    'body-1': 'See how healthy your gut is, and which good and bad bacteria live in it.',
    'title-2': 'Your scores are more precise now',
    'body-2': 'Your gut bacteria now count too, so some of your foods may have a new score.',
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
    'tailored-recipes': 'Recipes that suit you',
    'kiv-communities': 'KIV Clubs',
    'more-precise-scores': 'More precise food scores',
    'personalised-gut-boosters': 'Personalized Gut Boosters',
    'personalised-gut-suppressors': 'Personalized Gut Suppressors',
    'microbiome-health-score': 'Your gut microbiome score',
    'cta-label': 'Continue',
  },
} as const;
