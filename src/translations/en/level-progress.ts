import { britishLevelProgress } from '../en-GB/level-progress';
import { addTexts } from '../tables';

export const levelProgress = {
  'user-journey-screen': {
    'journey-section-title': 'Rewards',
    'journey-reward-items': {
      'mindful-eating': 'Mindful eating',
      fibre: 'Fiber',
      'high-quality-fat': 'High-quality fat',
      'healthy-protein': 'Healthy protein',
      'plant-diversity': 'Plant diversity',
      'unlocks-at-level': 'Unlocks at level {{level}}',
    },
    'level-progress-card': {
      level: 'Level {{level}}',
      'ready-to-level-up': 'You are ready to level up!',
      'next-level-requirement': 'You need {{requiredCurrencyCount}} beans to buy level {{nextLevel}}',
      'premium-currency': 'Avocados',
      'premium-currency-accessibility': 'You have {{count}} Avocado',
      'premium-currency-accessibility_plural': 'You have {{count}} Avocados',
      'spend-avocados': 'Spend your avocados in Mastery',
      'empty-state': 'Keep your streak going to earn more avocados',
    },
  },
  'level-progress-reward-screen': {
    cta: 'Done',
    'mindful-eating': {
      title: 'Mindful eating resets how you approach food',
      body: "Building this simple habit helps you become more present and discover what's in the food you eat.",
    },
  },
} as const;

addTexts(levelProgress, britishLevelProgress);

type Texts = typeof levelProgress;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
