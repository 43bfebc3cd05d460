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
      'Scores of alcohol are set, not personal yet: there is not enough data to tell its many kinds apart.\n\nDrinking harms your health, also in small amounts. It is best to drink little, or nothing at all.',
    'coffee-and-tea-title': 'Coffee & tea',
    'coffee-and-tea-body': 'For now, all coffees and teas share the same average base score.',
    'water-title': 'Water',
    'water-body': 'Plain water gets the top score of 100 for everyone.',
    'diet-drinks-title': 'Diet drinks',
    'diet-drinks-body':
      'There is not enough evidence to score diet drinks apart or personally. Their scores rest on an average population.',
    'herbs-and-spices-title': 'Herbs & spices',
    'herbs-and-spices-body': 'There is not enough evidence yet to personalize herbs and spices.',
    'sweeteners-title': 'Sweeteners',
    'sweeteners-body': 'Sweeteners get a set score, based on an average population.',
    'salt-title': 'Salt',
    'salt-body': 'Kinds of salt differ very little in what they hold, so all of them share one score.',
    'supplements-medical-title': 'Supplements',
    'supplements-medical-body': 'Supplements share a set score, which is not personal.',
    'supplements-nutritional-title': 'Fiber & protein powders',
    'supplements-nutritional-body':
      'There is not enough evidence to tell plant from animal powders, or to personalize their scores.',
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
        body: '<bold>What is quality of fat?</bold>\nIt tells how much of the fat in a food is of the kinds that are good for you, such as those of nuts, seeds and fish.\n\n<bold>What’s the impact on health?</bold>\nGood fats protect your heart and blood vessels. Many others raise the cholesterol in your blood.',
      },
      'blood-sugar-response': {
        title: 'Blood sugar response',
        body: '<bold>What is a blood sugar response?</bold>\nIt tells how fast and how high a food makes the sugar in your blood rise.\n\n<bold>What’s the impact on health?</bold>\nA steady blood sugar keeps your energy up and your hunger down. Frequent peaks strain your body over the years.',
      },
      salt: {
        title: 'Salt',
        body: '<bold>Where does salt come from?</bold>\nMost of the salt that we eat is in packaged food, bread and cheese, not in the salt shaker.\n\n<bold>What’s the impact on health?</bold>\nToo much of it raises blood pressure, and with it the risk of heart disease.',
      },
      sugar: {
        title: 'Sugar',
        body: '<bold>What counts as sugar?</bold>\nMostly what was added. The sugar inside whole fruit, vegetables, whole grains and plain milk counts for little.\n\n<bold>What’s the impact on health?</bold>\nWithout fiber around it, sugar reaches your blood quickly. A lot of it harms your teeth and your metabolism.',
      },
      protein: {
        title: 'Protein',
        body: '<bold>What is protein?</bold>\nIt is what your body builds muscles, skin and hormones from.\n\n<bold>What’s the impact on health?</bold>\nEnough protein keeps you strong and full. That of plants and fish comes in the best company.',
      },
      fibre: {
        title: 'Fiber',
        body: '<bold>What is fiber?</bold>\nIt is the part of plants that only the microbes in your gut can break down.\n\n<bold>What’s the impact on health?</bold>\nFiber feeds good bacteria, steadies your blood sugar and protects your heart.',
      },
      'gut-booster': {
        title: 'Gut booster',
        body: '<bold>What is a gut booster?</bold>\nIt is a food that helps the good bacteria in your gut.\n\n<bold>What’s the impact on health?</bold>\nThey help your digestion and your immune system.',
      },
      'ultra-processed-food': {
        title: 'Ultra-processed',
        body: '<bold>What is ultra-processed food?</bold>\nIt is made in factories from ingredients that no kitchen has.\n\n<bold>What’s the impact on health?</bold>\nPeople who eat a lot of it tend to gain more weight, and to fall ill more often.',
      },
      'processed-food': {
        title: 'Processed',
        body: '<bold>What is processed food?</bold>\nIt was changed before you bought it, by salting, baking or preserving.\n\n<bold>What’s the impact on health?</bold>\nMuch of it is fine. What counts is the salt, sugar and fat that were added.',
      },
      'unprocessed-food': {
        title: 'Unprocessed',
        body: '<bold>What is unprocessed food?</bold>\nIt is as nature made it, or was only lightly changed, such as by milling, pressing or cooking.\n\n<bold>What’s the impact on health?</bold>\nIt does without the additives of ultra-processed food. How good it is for you depends on what it holds, such as sugar, salt and fat.',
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
