/** A phone draws its own mark around what the keyboard has reached. */
export const keepFocusInSight = () => undefined;
