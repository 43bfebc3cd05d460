import { britishRewards } from '../en-GB/rewards';
import { addTexts } from '../tables';

/** Texts about the beans that a meal earned, and about new levels. */
export const rewards = {
  'freemium-rewards-breakdown': {
    'mindful-eating-card': {
      title: 'Mindful eating',
      text: 'Time well eaten',
      reward: '<italic>+{{currency}} beans</italic>',
    },
  },
  'rewards-breakdown-screen': {
    beans: '{{count}} bean',
    beans_plural: '{{count}} beans',
    'meal-score': 'Meal score',
    'show-all-foods': 'Show all foods',
    continue: 'Continue',
    'rewards-items': {
      'unique-plants': {
        title: 'Plant diversity',
        subtitle: '{{count}} plant',
        subtitle_plural: '{{count}} plants',
      },
      fibre: { title: 'Fiber', subtitle: '{{count}} gram', subtitle_plural: '{{count}} grams' },
      'high-quality-fats': {
        title: 'High-quality fats',
        subtitle: '{{count}} gram',
        subtitle_plural: '{{count}} grams',
      },
      'healthy-protein': {
        title: 'Healthy protein',
        subtitle: '{{count}} gram',
        subtitle_plural: '{{count}} grams',
      },
      locked: { subtitle: 'Unlock at level {{level}}' },
    },
  },
  'rewards-collection-screen': {
    continue: 'Continue',
    'callout-card': {
      'label-text': 'Rewards',
      title: '<italic>You collected \n{{currencyAmount}} beans</italic>',
      'title-preview': "<italic>For this meal you'd collect \n{{currencyAmount}} beans</italic>",
    },
  },
  'unlocked-reward-screen': {
    title: 'New feature unlocked',
    cta: 'Continue',
    fibre: { title: 'You now earn beans for the fiber you eat' },
    fat: { title: 'You now earn beans for the high-quality fat you eat' },
    protein: { title: 'You now earn beans for the healthy protein you eat' },
    plants: { title: 'You now earn beans for every plant you eat' },
  },
  'reward-food-examples': {
    fibre: {
      title: 'High fiber foods',
      body: 'Science suggests that on average every 5g of fiber consumed reduces risk of early death by 15%!',
      footer: '*grams of fiber per 100g',
      foods:
        'Chia seeds 34g, almonds 13g, oats 10g, black beans 9g, lentils 8g, chickpeas 8g, avocado 7g, raspberries 7g, peas 6g, kale 4g, pear 3g, broccoli 3g',
    },
    fat: {
      title: 'High-quality fat foods',
      body: 'Healthy fats boost memory, mood, and cognitive function. They help regulate hormonal balance and energy levels.',
      foods:
        'Avocado, olive oil, walnuts, salmon, almonds, olives, chia seeds, peanut butter, pumpkin seeds, hazelnuts, tofu, sunflower seeds',
    },
    protein: {
      title: 'Healthy protein sources',
      body: 'Protein-rich foods keep you feeling fuller for longer.',
      footer: '*grams of protein per 100g',
      foods:
        'Chicken 31g, tuna 25g, salmon 22g, almonds 21g, crab 19g, walnuts 15g, tofu 13g, eggs 13g, edamame 12g, lentils 9g, chickpeas 9g, kidney beans 9g',
    },
    plants: {
      title: 'Plants are everywhere!',
      body: 'Even small amounts help create a balanced, healthy gut microbiome. Here are some you can add to your week.',
      foods:
        'Blueberries, lentils, spinach, walnuts, red cabbage, oats, chickpeas, herbs, kiwi, pumpkin seeds, mushrooms, peppers',
    },
  },
  'reward-rare-currency-screen': {
    'label-text': 'Reward',
    title: 'You received \n{{rewardCount}} avocado',
    body: 'for extending your mindfulness streak. You can spend avocados in Mastery.',
    continue: 'Continue',
  },
  'level-up-screen': {
    title: '<italic>You’ve leveled up!</italic>',
    'continue-text': 'Tap to continue',
    'without-reward': { body: 'All those meals add up. On to the next level!' },
    'with-reward': {
      'unique-plants': 'You now also earn beans for each new plant you eat in a week.',
      fibre: 'You now also earn beans for the fiber in your meals.',
      'high-quality-fats': 'You now also earn beans for the good fats in your meals.',
      'healthy-protein': 'You now also earn beans for the healthy protein in your meals.',
      default: 'There’s something new for you to discover.',
    },
  },
} as const;

addTexts(rewards, britishRewards);

type Texts = typeof rewards;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
