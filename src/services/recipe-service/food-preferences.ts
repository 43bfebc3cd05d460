/** The diets that recipes can be narrowed to, in the order of their chips. */
export const allFoodPreferences = ['vegetarian', 'vegan', 'pescatarian'] as const;
