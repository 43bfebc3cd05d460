/** The pages are drawn for phones; a wider window has them in its middle. */
export const pageColumn = { alignSelf: 'center', maxWidth: 480, width: '100%' } as const;
