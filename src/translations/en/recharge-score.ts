import { britishRechargeScore } from '../en-GB/recharge-score';
import { addTexts } from '../tables';

export const rechargeScore = {
  'recharge-score-screen': {
    'recharge-score': { title: 'Recharge', 'title-no-score': 'No score' },
    error: 'Looks like there was a problem',
    'no-score': "Capture today's meals\n<bold>Unlock your score tomorrow</bold>",
    'meal-history': { title: "Yesterday's meals" },
    'health-data-list': {
      title: "Yesterday's activity",
      're-sync': 'Refresh data',
      'no-data': 'No activity or sleep data found for yesterday',
      'no-permission':
        'KIV can’t read your steps or sleep yet. You can connect them in your profile, under “Connections”.',
    },
    'outlook-card': {
      'eyebrow-text': 'Today',
      'title-0-24': 'You might feel a bit slower today',
      'description-0-24':
        'Be kind to yourself, and start with plants and whole grains. They’ll help keep you going for the rest of the day.',
      'title-25-49': 'Today your metabolism needs a <italic>boost</italic>',
      'description-25-49': 'Add some fiber and protein to your first meal to keep your energy steady.',
      'title-50-74': "Your gut's fueled for a good day ",
      'description-50-74': 'Keep it up: have a handful of berries or an extra vegetable today.',
      'title-75-100': "Today's looking <italic>great!</italic>",
      'description-75-100':
        'You gave your body what it needed yesterday. Make the most of your energy today.',
    },
    'nutrition-info-footer': {
      'grams-title': '<bold>Nutrition</bold> per 100g',
      'ml-title': '<bold>Nutrition</bold> per 100ml',
      'portion-title': '<bold>Nutrition</bold> per portion',
      carbs: 'Net Carbs',
      fats: 'Fats',
      protein: 'Protein',
      calories: 'Calories',
    },
    'recharge-drivers': {
      title: 'Score breakdown',
      drivers: {
        fats: 'High-quality fats',
        plants: 'Plant diversity',
        fibre: 'Fiber',
        protein: 'Healthy protein',
      },
      breakdown: {
        'fat-title': 'Food with high-quality fats you ate',
        'plants-title': 'Plants you ate',
        'fibre-title': 'Amount of fiber in the foods you ate',
        'protein-title': 'Amount of healthy protein in the foods you ate',
        'target-title': 'Daily target',
        'fat-target': '45g per day',
        'plants-target': 'Eat a variety of plants each day to reach 30 different types per week',
        'fibre-target': '30g per day',
        'protein-target': '0.83 grams per kilogram of body weight, per day',
        'target-description-title': 'Why it’s important',
        'fat-target-description':
          'Fats from nuts, seeds, olive oil and oily fish protect your heart and help your body absorb vitamins. They also keep you full for longer.',
        'plants-target-description':
          'Each plant feeds different microbes in your gut. The more kinds you eat, the more varied and resilient your gut microbiome becomes.',
        'fibre-target-description':
          'Fiber feeds the good bacteria in your gut and slows the flow of sugar into your blood. Most people don’t eat enough of it.',
        'protein-target-description':
          'Protein builds and repairs your muscles and keeps you full. Beans, lentils, fish and nuts also contain healthy fats or fiber.',
      },
    },
  },
  'health-integration-modal': {
    title: 'Take your recharge score\nto the next level',
    body: 'Combine your meals with sleep and steps from {{ platform }} for more powerful daily insights',
    'health-connect': 'Health Connect by Android',
    'primary-cta-not-connected': 'Continue',
    'primary-cta-connected': 'Already Connected',
  },
  'recharge-score-onboarding-screen': {
    'page-0': { title: 'What you eat today shapes how you feel <italic>tomorrow</italic>' },
    'page-1': {
      title: 'Your Recharge Score shows how <italic>yesterday’s food</italic> sets you up for today',
    },
    'page-2': { title: 'Use your score to <italic>plan your day</italic>' },
    'page-3': {
      title: 'How to get your \nRecharge Score',
      instructions: {
        'step-1': 'Capture as many meals as you can throughout your day',
        'step-2': 'Check your score every morning see what the day holds',
        'step-3': 'The more meals you capture the more accurate your score gets',
        'step-4': 'Turn on your notifications to make sure you see it',
      },
    },
    footer: { 'next-page-cta': 'Continue', 'final-page-cta': 'See my score' },
  },
} as const;

addTexts(rechargeScore, britishRechargeScore);

type Texts = typeof rechargeScore;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
