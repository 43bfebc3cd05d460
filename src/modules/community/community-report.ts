/** What all reports of a failure in the community have in common. */
export const communityReport = { title: 'Community Error', tags: { module: 'community' } };
