export const isCoach = (roles: readonly string[] = []) => roles.includes('NUTRITION_COACH');
