import { britishFoodDetails } from '../en-GB/food-details';
import { addTexts } from '../tables';

export const foodDetails = {
  'freemium-food-details-screen': { 'facts-title': 'Facts' },
  'meal-details-screen': { 'ingredients-list-title': 'Ingredients' },
  'macros-card': {
    'high-confidence': 'Nutritional data & scores verified by <bold>KIV</bold>',
    'medium-confidence': 'Nutritional data & scores partially verified by <bold>KIV</bold>',
    'low-confidence': 'Nutritional data & scores not verified by <bold>KIV</bold>',
  },
  'score-disclaimer': {
    'pre-title': 'KIV Insights',
    'alcohol-title': 'Alcohol',
    'alcohol-body':
      'Alcoholic drinks get a set score, not a personal one, because there isn’t enough data on the different kinds yet.\n\nAlcohol harms your health, even in small amounts. It’s best to drink little, or none at all.',
    'coffee-and-tea-title': 'Coffee & tea',
    'coffee-and-tea-body': 'For now, all coffees and teas share the same average base score.',
    'water-title': 'Water',
    'water-body': 'Plain water gets the top score of 100 for everyone.',
    'diet-drinks-title': 'Diet drinks',
    'diet-drinks-body':
      'There isn’t enough evidence to score each diet drink separately, or to give you a personal score. The scores are based on an average population.',
    'herbs-and-spices-title': 'Herbs & spices',
    'herbs-and-spices-body':
      'There isn’t enough evidence yet to personalize the scores for herbs and spices.',
    'sweeteners-title': 'Sweeteners',
    'sweeteners-body': 'Sweeteners get a set score, based on an average population.',
    'salt-title': 'Salt',
    'salt-body': 'Different kinds of salt contain almost the same nutrients, so they all share one score.',
    'supplements-medical-title': 'Supplements',
    'supplements-medical-body': 'Supplements get a set score, not a personal one.',
    'supplements-nutritional-title': 'Fiber & protein powders',
    'supplements-nutritional-body':
      'There isn’t enough evidence to score plant and animal-based powders differently, or to personalize their scores.',
  },
  'food-details': {
    'add-new': 'Add to diary',
    'add-to-existing': 'Add to {{mealType}}',
    'info-section': { 'impact-title': 'Impact on you' },
    'fact-section': { title: 'Food facts' },
    'nutrition-info-section': { title: 'Nutrition', metric: 'Per 100 g', 'metric-drink': 'Per 100 ml' },
    'swaps-section': { title: 'Better swaps' },
    'recipes-section': { title: 'Recipes with this food' },
    'food-facts': {
      'quality-of-fat': {
        title: 'Quality of fat',
        body: '<bold>What is fat quality?</bold>\nIt shows how much of the fat in a food is the kind that’s good for you, like the fat in nuts, seeds and fish.\n\n<bold>What’s the impact on health?</bold>\nGood fats protect your heart and blood vessels. Many other fats raise the cholesterol in your blood.',
      },
      'blood-sugar-response': {
        title: 'Blood sugar response',
        body: '<bold>What is a blood sugar response?</bold>\nIt’s how much, and how quickly, a food raises your blood sugar.\n\n<bold>What’s the impact on health?</bold>\nSteady blood sugar keeps your energy up and your hunger down. Frequent peaks put a strain on your body over time.',
      },
      salt: {
        title: 'Salt',
        body: '<bold>Where does salt come from?</bold>\nMost of the salt we eat comes from packaged food, bread and cheese, not the salt shaker.\n\n<bold>What’s the impact on health?</bold>\nToo much salt raises your blood pressure, and with it your risk of heart disease.',
      },
      sugar: {
        title: 'Sugar',
        body: '<bold>What counts as sugar?</bold>\nThis mainly measures added sugar. Sugar in whole fruit, vegetables, whole grains and plain milk counts for less.\n\n<bold>What’s the impact on health?</bold>\nWithout fiber, sugar reaches your blood quickly. A lot of sugar harms your teeth and your metabolism.',
      },
      protein: {
        title: 'Protein',
        body: '<bold>What is protein?</bold>\nIt’s what your body uses to build muscles, skin and hormones.\n\n<bold>What’s the impact on health?</bold>\nGetting enough protein keeps you strong and full. Protein from plants and fish comes with other healthy nutrients, too.',
      },
      fibre: {
        title: 'Fiber',
        body: '<bold>What is fiber?</bold>\nIt’s the part of plants that only the microbes in your gut can break down.\n\n<bold>What’s the impact on health?</bold>\nFiber feeds good bacteria, steadies your blood sugar and protects your heart.',
      },
      'gut-booster': {
        title: 'Gut booster',
        body: '<bold>What is a gut booster?</bold>\nIt’s a food that helps the good bacteria in your gut.\n\n<bold>What’s the impact on health?</bold>\nThese bacteria help your digestion and your immune system.',
      },
      'ultra-processed-food': {
        title: 'Ultra-processed',
        body: '<bold>What is ultra-processed food?</bold>\nIt’s made in factories, with ingredients you wouldn’t find in a kitchen.\n\n<bold>What’s the impact on health?</bold>\nPeople who eat a lot of ultra-processed food tend to gain more weight and have more health problems.',
      },
      'processed-food': {
        title: 'Processed',
        body: '<bold>What is processed food?</bold>\nIt’s food that has been changed before you buy it, for example by salting, baking or preserving.\n\n<bold>What’s the impact on health?</bold>\nMuch of it is fine. What matters is how much salt, sugar and fat has been added.',
      },
      'unprocessed-food': {
        title: 'Unprocessed',
        body: '<bold>What is unprocessed food?</bold>\nIt’s food in its natural state, or only slightly changed, for example by milling, pressing or cooking.\n\n<bold>What’s the impact on health?</bold>\nIt doesn’t have the additives found in ultra-processed food. How good it is for you depends on what it contains, such as sugar, salt and fat.',
      },
      subtitles: {
        fermentation: 'Fermented',
        'dark-chocolate': 'Dark chocolate',
        fruit: 'Fruit',
        vegetable: 'Vegetable',
      },
    },
  },
} as const;

addTexts(foodDetails, britishFoodDetails);

type Texts = typeof foodDetails;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
