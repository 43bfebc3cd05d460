/** What all reports of a failure in learning have in common. */
export const learningReport = { title: 'Learning Error', tags: { module: 'learning' } };
