/** Does nothing: phones mark the focused control themselves. */
export const keepFocusInSight = () => undefined;
