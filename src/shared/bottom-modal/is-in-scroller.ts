/** Always false: phones end the swipe themselves when something scrolls. */
export const isInScroller = (_target: unknown) => false;
