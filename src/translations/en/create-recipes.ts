import { addTexts } from '../tables';

const createRecipes = {
  'create-recipes': {
    'search-header': { title: 'Search foods for recipe' },
    'name-label': 'Recipe name',
    'name-a11y-label': 'Recipe name input',
    'add-photo': 'Add a photo',
    'servings-quantity-edit-model-title': 'How many people does this recipe serve?',
    'servings-quantity-edit-cta': 'Save',
    'servings-quantity-refusal': 'Enter 1 or more.',
    'servings-quantity-high-calorie-check': {
      title: 'Does this recipe have just {{count}} serving?',
      title_plural: 'Does this recipe have just {{count}} servings?',
      'cta-confirm': 'Continue',
      'cta-cancel': 'Edit',
    },
    'save-new-recipe': {
      text: 'Save new recipe',
      a11yHint: 'Saves the new recipe you have created',
    },
    'save-recipe': {
      text: 'Save recipe',
      a11yHint: 'Updates the recipe you have edited and brings you back to the previous screen',
    },
    'save-recipe-meal-logging': 'Save this recipe',
    'log-recipe': {
      breakfast: 'Add to breakfast',
      lunch: 'Add to lunch',
      dinner: 'Add to dinner',
      snack: 'Add to snack',
      unknown: 'Add to meal',
    },
    'save-recipe-sheet-update-existing': 'Update existing recipe',
    'save-recipe-sheet-create-new': 'Create new recipe',
    'menu-option-cancel': 'Cancel',
    'recipe-saved': 'New recipe created.',
    'recipe-updated': 'Recipe updated.',
    'not-saved': 'Your recipe wasn’t saved',
    done: 'Done',
    'edit-recipe': 'Edit recipe',
    'empty-name-alert': {
      title: 'What’s your recipe called?',
      message: 'Name your recipe so you can find it again.',
      confirm: 'OK',
    },
    'empty-alert': {
      title: 'No ingredients yet',
      message: 'Add at least one ingredient to your recipe first.',
      confirm: 'OK',
    },
    'unsaved-alert': {
      title: 'Pick up where you left off?',
      begin: 'Start again',
      continue: 'Carry on',
    },
    'discard-alert': {
      title: 'Leave without saving?',
      message: 'Your changes to this recipe will be lost.',
      confirm: 'Leave',
      cancel: 'Keep editing',
    },
  },
} as const;

addTexts(createRecipes);

type Texts = typeof createRecipes;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
