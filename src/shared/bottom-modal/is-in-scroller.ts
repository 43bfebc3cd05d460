/** A phone takes the touch away as soon as something scrolls under it. */
export const isInScroller = (_target: unknown) => false;
