import { useState } from 'react';

/**
 * The place at which a row that is swiped begins, for its `contentOffset`. A phone jumps to whatever other one it is given
 * later, also in the middle of a swipe.
 */
export const useFirstOffset = (x: number) => useState({ x, y: 0 })[0];
