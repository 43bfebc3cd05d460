export const companion = { companion: { 'day-score': { 'score-label': 'Day score' } } };
