import { createContext } from 'react';

/**
 * Returns whether the screen that contains a control is in view. A screen that the member has left can still
 * be touched for a moment. Its controls use this to ignore such presses.
 */
export const IsInView = createContext((): boolean => true);
