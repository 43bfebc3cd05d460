const SMALLEST_TOUCH_AREA = 44;

/** What borders, and texts that are moved to the middle of their line, take from a control's measures. */
const LOSS = 2;

/** How far a control this long must answer touches beyond each end, so that a finger hits it. */
export const touchSlopOf = (side: number) => Math.max(0, (SMALLEST_TOUCH_AREA + LOSS - side) / 2);
