export { default as dietaryPreferencesImage } from 'assets/images/planning/dietary-preferences.png';
export { default as planningCycleDishImage } from 'assets/images/planning/planning-cycle-dish.png';
export { default as planningEmptyImage } from 'assets/images/planning/planning-empty.png';
export { default as planningFeedbackImage } from 'assets/images/planning/planning-feedback.png';
export { default as planningSourceFavouritesImage } from 'assets/images/planning/planning-source-favourites.png';
export { default as planningSourceImportRecipeImage } from 'assets/images/planning/planning-source-import-recipe.png';
export { default as shoppingListNoItemsImage } from 'assets/images/planning/shopping-list-no-items.png';
