const letters = ['b', 'l', 'd', 's'] as const;

/**
 * Type of a set meal in links and in the member's study: b for breakfast, l for lunch, d for dinner, s for
 * snack.
 */
export type SetMealType = (typeof letters)[number];

export const isSetMealType = (text: string): text is SetMealType =>
  (letters as readonly string[]).includes(text);
