/** Whoever has these roles answers members' questions about food, and looks after the clubs. */
export const isCoach = (roles: readonly string[] = []) => roles.includes('NUTRITION_COACH');
