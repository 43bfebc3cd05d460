/** Title and tags for error reports of the community. */
export const communityReport = { title: 'Community Error', tags: { module: 'community' } };
