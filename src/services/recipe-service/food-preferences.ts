/** The diets by which recipes can be filtered, in the order of their chips. */
export const allFoodPreferences = ['vegetarian', 'vegan', 'pescatarian'] as const;
