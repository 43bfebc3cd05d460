/** A phone presses what the finger was put on. */
export const pressWhatMovedAway = () => undefined;
