const SMALLEST_TOUCH_AREA = 44;

/** In points. Borders and vertically centred texts can make a control this much smaller than calculated. */
const LOSS = 2;

/** Returns the `hitSlop` for each side of a control of this width or height, so that a finger can hit it. */
export const touchSlopOf = (side: number) => Math.max(0, (SMALLEST_TOUCH_AREA + LOSS - side) / 2);
