import { createContext } from 'react';

/**
 * Says of the screen that a control stands on whether it is in view. One that was left lies under the thumb a moment
 * longer, and takes no second press.
 */
export const IsInView = createContext((): boolean => true);
