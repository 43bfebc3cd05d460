export { default as importRecipeFromDescriptionSmallImage } from 'assets/images/import-recipes/import-recipe-from-description-small.png';
export { default as importRecipeFromDescriptionImage } from 'assets/images/import-recipes/import-recipe-from-description.png';
export { default as importRecipeFromImageImage } from 'assets/images/import-recipes/import-recipe-from-image.png';
export { default as importRecipeFromTextImage } from 'assets/images/import-recipes/import-recipe-from-text.png';
export { default as importRecipeFromUrlImage } from 'assets/images/import-recipes/import-recipe-from-url.png';
