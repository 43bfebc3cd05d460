interface Scored {
  score?: number | { score?: number | null } | null;
}

/** Returns a recipe's score. Some services send it as a number, and others as part of an object. */
export const recipeScoreOf = ({ score }: Scored) => (typeof score === 'object' ? score?.score : score);
