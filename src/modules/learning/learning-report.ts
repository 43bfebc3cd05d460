/** Fields that all error reports about learning share. */
export const learningReport = { title: 'Learning Error', tags: { module: 'learning' } };
