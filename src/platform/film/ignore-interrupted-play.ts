/** Phones don't complain of a film that is left before it began. */
export function ignoreInterruptedPlay() {}
