/**
 * For a `Modal`. In a browser, a press beside its controls would go on to what the window is drawn in, such as the
 * card that opened it. A phone keeps such presses by itself.
 */
export const ownPresses = { onClick: (event: { stopPropagation: () => void }) => event.stopPropagation() };
