/** Spread onto a view, keeps it and all it holds from the screen reader. */
export const hideAccessibilityElement = { 'aria-hidden': true } as const;
