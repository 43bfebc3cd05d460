/** What Frank’s meals have earned him. It moves with the scores of what he has eaten. */
export const FRANKS_BEANS = '550';
