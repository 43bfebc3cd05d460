/** Number of beans that Frank has earned with his meals. It changes if the scores of his foods change. */
export const FRANKS_BEANS = '550';
