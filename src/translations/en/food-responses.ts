import { britishFoodResponses } from '../en-GB/food-responses';
import { addTexts } from '../tables';

/** Texts on how the member's body responds to a food, a meal or a recipe, and why. */
export const foodResponses = {
  'strength-and-weaknesses': {
    impact: 'Impact on your body',
    'more-info': 'More info',
    'see-why': 'See why',
    feedback: {
      excellent: 'Excellent',
      good: 'Good',
      average: 'Average',
      poor: 'Poor',
      bad: 'Bad',
      none: 'No impact',
      'no-data': 'No data',
    },
  },
  'food-responses-card': {
    'item-name': {
      food: { singular: 'food', plural: 'foods' },
      meal: { singular: 'meal', plural: 'meals' },
      recipe: { singular: 'recipe', plural: 'recipes' },
    },
    description: {
      'blood-sugar': {
        excellent:
          'This {{itemNameSingular}} keeps your blood sugar steadier than most {{itemNamePlural}} do.',
        good: 'Your blood sugar should rise only gently after this {{itemNameSingular}}.',
        poor: 'This {{itemNameSingular}} may raise your blood sugar more than other {{itemNamePlural}}.',
        bad: 'This {{itemNameSingular}} is likely to send your blood sugar up fast.',
        none: 'This {{itemNameSingular}} has no effect on your blood sugar.',
      },
      'blood-fat': {
        excellent:
          'Your body handles the fat in this {{itemNameSingular}} better than the fat in most {{itemNamePlural}}.',
        good: 'Your blood fat should rise only a little after this {{itemNameSingular}}.',
        poor: 'This {{itemNameSingular}} may keep your blood fat high for longer than other {{itemNamePlural}}.',
        bad: 'This {{itemNameSingular}} is likely to keep your blood fat high for hours.',
        none: 'This {{itemNameSingular}} has no effect on your blood fat.',
      },
      'gut-health': {
        excellent:
          'This {{itemNameSingular}} feeds your good gut bacteria better than most {{itemNamePlural}} do.',
        good: 'Your good gut bacteria will enjoy this {{itemNameSingular}}.',
        poor: 'This {{itemNameSingular}} does less for your good gut bacteria than other {{itemNamePlural}}.',
        bad: 'This {{itemNameSingular}} feeds the gut bacteria you want fewer of. Only have it now and then.',
        none: 'This {{itemNameSingular}} has no effect on your gut bacteria.',
      },
    },
    'normalization-info': {
      food: 'For a typical serving',
      meal: 'For the whole meal',
      recipe: 'Per serving',
      'accessibility-label': 'How this is calculated',
    },
    'person-score-label': {
      'blood-sugar': 'Your blood sugar control',
      'blood-fat': 'Your blood fat control',
      'gut-health': 'Your gut health',
    },
    'person-score-feedback': { bad: 'Bad', poor: 'Poor', good: 'Good', excellent: 'Excellent' },
    'factor-title': {
      protein: 'Protein',
      'fat-quality': 'Fat quality',
      // The amount shown is sodium, not salt: 2.5 g of salt contain 1 g of sodium.
      salt: 'Sodium',
      gi: 'Blood sugar response',
      sugar: 'Sugar',
      fibre: 'Fiber',
      processing: 'Processing',
      'gut-health-boost': 'Gut health boost',
      'gut-health-penalty': 'Gut health penalty',
      'fat-quantity': 'Fat',
      'carb-quantity': 'Carbs',
      'booster-label': 'Gut boosters',
    },
    'factor-description': {
      'quantity-very-low': 'Very low',
      'quantity-low': 'Low',
      'quantity-medium': 'Medium',
      'quantity-high': 'High',
      'processing-level-unprocessed': 'Unprocessed',
      'processing-level-not-processed': 'Not processed',
      'processing-level-processed': 'Processed',
      'processing-level-ultra-processed': 'Ultra-processed',
      fruit: 'Fruit',
      vegetable: 'Vegetables',
      fermentation: 'Fermented',
      'dark-chocolate': 'Dark chocolate',
      meat: 'Red or processed meat',
    },
    'breakdown-segment': { 'template-base': 'foods', other: 'Other', 'booster-label': 'Gut booster' },
  },
} as const;

addTexts(foodResponses, britishFoodResponses);

type Texts = typeof foodResponses;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
