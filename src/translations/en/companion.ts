import { britishCompanion } from '../en-GB/companion';
import { addTexts } from '../tables';

const bodies = {
  morning: {
    title: 'Good morning, {{name}}!',
    'body-no-meals': 'Log meals to track your day score',
    'body-bad': 'Adding more plants should help with your score',
    'body-poor': 'Try adding one more high scoring food',
    'body-good': 'Good job so far! Keep the momentum going.',
    'body-great': 'Fantastic start! Keep up the great work.',
  },
  afternoon: {
    title: 'Good afternoon, {{name}}!',
    'body-no-meals': 'Log meals to track your day score',
    'body-bad': 'Adding more plants should help with your score',
    'body-poor': 'Try adding one more high scoring food',
    'body-good': 'Great job so far, keep it up',
    'body-great': 'Amazing progress, finish strong',
  },
  evening: {
    title: 'Good evening, {{name}}!',
    'body-no-meals': 'Log meals to see your day score',
    'body-bad': 'Keep on tracking what you are eating',
    'body-poor': 'Keep on tracking what you are eating',
    'body-good': 'Great job!',
    'body-great': 'Excellent day!',
  },
} as const;

/** Texts of the home tab of the Classic app. */
export const companion = {
  companion: {
    'homepage-title': 'Home',
    'view-all': 'View all',
    'error-message':
      "Well this is embarrassing... we haven't found any science for you! Tap here and we'll try again - it could be an internet thing",
    'day-score': {
      ...bodies,
      'subtitle-meals-logged': '{{count}} meal logged',
      'subtitle-meals-logged_plural': '{{count}} meals logged',
      'score-label': 'Day score',
      'log-cta': 'Log',
      'diary-label': 'Open the diary',
    },
    tasks: { title: "Today's tasks" },
    lessons: { title: 'My lessons' },
    'academy-articles': { title: 'KIV articles for you' },
    'blood-sugar-experiments': {
      title: 'Experiment with your sensor',
      subtitle: 'See how your body responds in real time',
    },
    'blood-sugar-experiments-screen': {
      'header-title': 'Experiment with your sensor',
      'header-body': 'Pick an experiment to see how your body responds in real time.',
    },
    'recipe-card': {
      favourite: 'Add {{name}} to my recipes',
      unfavourite: 'Remove {{name}} from my recipes',
      plan: 'Add {{name}} to your meal plan',
      unplan: 'Remove {{name}} from your meal plan',
    },
    'recipe-recommendations': {
      'gut-boosters': { title: 'Recipes with your gut boosters' },
      fibre: { title: 'High-fiber recipes for you', 'recipe-subtitle': '{{count}}g of fiber/serving' },
      breakfast: { title: 'Breakfast recipe ideas for you' },
      protein: { title: 'High-protein recipes for you', 'recipe-subtitle': '{{count}}g of protein/serving' },
      'time-subtitle': '{{time}} mins',
    },
    'personalised-recipes': {
      'low-quality-fats': { title: 'Recipes to improve fat quality' },
      upfs: { title: 'Low UPF recipes' },
      'kiv-score': { title: 'High-scoring recipes for you' },
    },
    'instagram-recipes': { title: 'Meal ideas from KIV team' },
    'video-card-item': { 'food-score-a11y-label': 'Food score: {{score}}' },
    podcasts: {
      title: 'Learn from the experts',
      cta: 'Watch now',
      'full-podcast-title': 'View full episode',
    },
    'refer-friends': {
      'cta-share': {
        title: 'Give a friend 10% off KIV',
        body: 'Plus you will get a free month for each friend who joins',
        cta: 'Share discount',
        'accessibility-label': 'Share discount',
        'accessibility-hint': 'Click to navigate to the referral page to share your discount code',
      },
    },
    plenta: {
      title: 'Support your gut',
      body: 'Improve any meal score with Plenta+, our wholefood gut supplement',
      CTA: 'Buy Plenta+',
    },
    'all-results-ready': {
      title: 'Your results are <italic>ready</italic>!',
      cta: 'View results',
      'accessibility-label': 'Your results are ready, view your results',
    },
    'microbiome-results-ready': {
      title: 'Your gut microbiome results are <italic>ready</italic>!',
      cta: 'View results',
      'accessibility-label': 'Your gut microbiome results are ready, view your results',
    },
    'metabolic-results-ready': {
      title: 'Your blood sugar & blood fat results are <italic>ready</italic>!',
      cta: 'View results',
      'accessibility-label': 'Your blood sugar and blood fat results are ready, view your results',
    },
    'retest-announcement': { title: 'Your kit is on the way, scan it to activate it' },
    'community-banner': {
      title: 'KIV Clubs',
      body: 'Find your people to share stories, tips, recipes, and support',
      cta: 'Explore KIV Clubs',
    },
  },
  'top-navigation': {
    search: {
      'accessibility-label': 'Search',
      'accessibility-hint': 'Searches for foods and recipes',
    },
    barcode: {
      'accessibility-label': 'Scan a barcode',
      'accessibility-hint': 'Shows how a food affects you',
    },
    profile: {
      'accessibility-label': 'Profile',
      'accessibility-hint': 'Opens your results and settings',
    },
  },
} as const;

addTexts(companion, britishCompanion);

type Texts = typeof companion;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
