import { useState } from 'react';

/**
 * Returns the `contentOffset` at which a row of pages starts. Later changes of `x` are ignored: phones would
 * jump to the new offset, even in the middle of a swipe.
 */
export const useFirstOffset = (x: number) => useState({ x, y: 0 })[0];
