import { britishPlanning } from '../en-GB/planning';
import { addTexts } from '../tables';

export const planning = {
  planning: {
    'recipe-cta': { add: 'Add to plan', remove: 'Remove from plan' },
    'recipe-cta-confirmation': {
      add: 'Recipe added to {{week}}’s plan',
      remove: 'Recipe removed from your plan',
      'go-to-plan-btn': 'GO TO PLAN',
    },
    weeks: { this: 'this week', next: 'next week' },
    recipes: {
      'add-custom-recipe-to-meal-plan-modal': {
        'choose-meal-type': 'Add this recipe as a:',
        cta: 'Add to plan',
        'empty-plan': {
          title: 'Plan your week',
          body: 'Get started with a personalized meal plan to easily shop and cook. Add this meal as a:',
          cta: 'Start planning',
        },
      },
    },
    'dietary-requirements': {
      title: 'Do you follow a diet?',
      body: 'We’ll use this info to personalize the recipes that you discover in the plan.',
      'top-navigation-title': 'Dietary requirements',
      diets: { vegan: 'Vegan', vegetarian: 'Vegetarian', pescatarian: 'Pescatarian' },
      save: 'Save',
    },
    landing: {
      title: 'Plan your week',
      body: 'Choose what to cook, and get a shopping list to match.',
      cta: 'Start a plan',
      'fetch-error': { title: 'We couldn’t load your plan' },
    },
    error: {
      'retry-btn': 'Retry',
      'retry-accessibility-hint': 'Tries to make your plan again',
      'go-to-plan-btn': 'Go back',
      'go-to-plan-accessibility-hint': 'Returns to the previous screen',
    },
    intro: {
      cta: 'Continue',
      stages: {
        stage1: {
          title: 'A good week starts with a <highlight>plan</highlight>',
          body: 'Choose your meals in a couple of minutes, and see how they score together.',
        },
        stage2: {
          title: 'One shopping <highlight>list</highlight> for the week',
          body: 'The ingredients for all your recipes, added up and ready to cross off.',
        },
      },
      'fetch-error': {
        title: 'We couldn’t make your plan',
        body: 'Try again in a moment. If it keeps happening, <underline>contact us</underline>.',
      },
    },
    'first-plan-modal': {
      'pre-population': {
        title: 'Let’s fill your first plan',
        body: 'Tap the plus buttons to add meals. Your recipes are chosen to suit your diet. If you have an allergy, check the ingredients of each recipe.',
        'btn-text': 'Let’s go',
      },
      standard: {
        title: 'Fill your plan',
        body: 'Tap the plus buttons to add meals from your favorites or recommended delicious, high-scoring recipes.',
        'btn-text': 'Got it',
      },
      'next-plan-cycle': {
        title: 'You can now <highlight>plan next week</highlight>',
        body: 'Repeat what you liked, or choose something new. Use the arrows above your plan to switch weeks.',
        'btn-text': 'Got it',
      },
    },
    plan: {
      'screen-title': 'Meal plan',
      'settings-accessibility-label': 'Meal plan settings',
      'previous-week-accessibility-label': 'Previous week',
      'next-week-accessibility-label': 'Next week',
      'plan-score': 'Plan score',
      'shopping-list': {
        cta: 'Shopping list',
        'accessibility-hint': 'Shows what to buy for this plan',
      },
      'category-title': { dinner: 'Dinners', lunch: 'Lunches', breakfast: 'Breakfasts', snacks: 'Snacks' },
      'recipe-count': '{{count}} recipe',
      'recipe-count_plural': '{{count}} recipes',
      servings: 'Servings',
      'add-recipe-accessibility-label': 'Add recipe',
      'add-recipe-accessibility-hint': {
        dinner: 'Adds a dinner to your plan',
        lunch: 'Adds a lunch to your plan',
        breakfast: 'Adds a breakfast to your plan',
        snacks: 'Adds a snack to your plan',
      },
      'remove-recipe-accessibility-label': 'Remove recipe',
      'remove-recipe-accessibility-hint': {
        dinner: 'Removes this dinner from your plan',
        lunch: 'Removes this lunch from your plan',
        breakfast: 'Removes this breakfast from your plan',
        snacks: 'Removes this snack from your plan',
      },
      'remove-recipe-action-sheet': {
        title: 'Remove this recipe from your plan?',
        'remove-cta': 'Remove',
        'cancel-cta': 'Cancel',
        confirmation: 'Recipe removed from your plan',
      },
      feedback: {
        title: 'How’s planning going?',
        body: 'Tell us what would make planning easier.',
      },
      empty: {
        title: 'Your plan is empty',
        body: 'Add a recipe to see your plan score and shopping list.',
        cta: 'Add a recipe',
      },
    },
    'saved-recipe-selection': {
      title: 'Start with what you love',
      body: 'Recipes you save appear here, ready to add to your plan.',
      cta: 'See my plan',
      'cook-time': { singular: '{{time}} min', plural: '{{time}} mins' },
      'edit-meal-type-cta': 'Changes which meal this recipe is planned for',
      'edit-meal-bottom-sheet': { title: 'Choose a meal type', cta: 'Save' },
      'sign-post': {
        title: 'Looking for something else?',
        body: 'To find more recipes, tap the plus button next to a meal in your plan.',
      },
      errors: {
        'add-error': '“{{title}}…” couldn’t be added. Please try again.',
        'remove-error': '“{{title}}…” couldn’t be removed. Please try again.',
        'update-error': 'We couldn’t change the meal. Please try again.',
      },
    },
    'planning-cycle': {
      'nav-slider': { 'this-week': 'This week' },
      loading: {
        title: 'Setting the table',
        body: 'Your plan is on its way.',
        'toast-success': 'Your plan is ready',
      },
    },
    'planning-cycles': {
      title: 'What’s <highlight>cooking</highlight>?',
      body: 'Plan your meals now, and the rest of the week takes care of itself.',
      buttons: {
        new: 'Plan the week',
        'repeat-last': 'Repeat my last plan',
        'repeat-current': 'Repeat this week’s plan',
        scratch: 'Start from scratch',
      },
      'unplanned-week': {
        title: 'Nothing planned',
        body: 'You didn’t have a meal plan that week.',
      },
    },
    'add-recipe': {
      'meal-type': {
        dinner: 'Add a dinner',
        lunch: 'Add a lunch',
        breakfast: 'Add a breakfast',
        snacks: 'Add a snack',
      },
      'browse-rail-title': { recommended: 'Recommended for you' },
      browse: { 'view-more': 'View more', 'view-more-accessibility-hint': 'Shows more recipes' },
      favourites: { title: 'Choose something you love', label: 'Favorites' },
      'import-recipe': { title: 'Add your own recipe', label: 'Import' },
    },
    'shopping-list': {
      'screen-title': 'Shopping list',
      'display-modes': { all: 'All items', 'by-recipe': 'By recipe' },
      'no-items': {
        title: 'Nothing to buy yet',
        body: 'Add recipes to your plan, and you’ll see their ingredients here.',
      },
      share: {
        export: 'Share list',
        'button-accessibility-label': 'Share shopping list',
        'button-accessibility-hint': 'Shares everything you still need to buy',
        'modal-title': 'Shopping list',
        error: 'We couldn’t share your list. Please try again.',
      },
      'shopping-basket': {
        title: 'Order online',
        'button-accessibility-label': 'Order these items online',
        'button-accessibility-hint': 'Opens a short form',
      },
    },
  },
  'user-preferences': {
    'dietary-preferences': {
      title: 'Preferences',
      update: 'Update your preferences',
      body: 'We’ll use these to recommend personalized recipe options for you',
      count: '{{count}} added',
      feedback: {
        title: 'Is anything missing?',
        body: 'We can’t filter out allergens yet, so check each recipe’s ingredients. Tell us what other preferences you’d like to see here.',
      },
    },
  },
} as const;

addTexts(planning, britishPlanning);

type Texts = typeof planning;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
