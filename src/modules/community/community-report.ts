/** Title and tags for all error reports of the community. */
export const communityReport = { title: 'Community Error', tags: { module: 'community' } };
