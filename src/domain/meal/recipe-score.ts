interface Scored {
  score?: number | { score?: number | null } | null;
}

/** Services send a recipe's score as a plain number, or within all that was reckoned. */
export const recipeScoreOf = ({ score }: Scored) => (typeof score === 'object' ? score?.score : score);
