const SMALLEST_TOUCH_AREA = 44;

/** How far a control this long must answer touches beyond each end, so that a finger hits it. */
export const touchSlopOf = (side: number) => Math.max(0, (SMALLEST_TOUCH_AREA - side) / 2);
