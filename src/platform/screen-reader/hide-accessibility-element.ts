/** Props that hide a view and its children from screen readers. */
export const hideAccessibilityElement = { 'aria-hidden': true } as const;
