const letters = ['b', 'l', 'd', 's'] as const;

/** The letter of a test meal in links and in the member's study: breakfast, lunch, dinner or snack. */
export type SetMealType = (typeof letters)[number];

export const isSetMealType = (text: string): text is SetMealType =>
  (letters as readonly string[]).includes(text);
