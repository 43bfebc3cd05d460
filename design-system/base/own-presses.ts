/**
 * Props for a `Modal`. In browsers, clicks beside its controls would also reach the component that renders
 * the `Modal`, such as the card that opened it. Phones don't do this.
 */
export const ownPresses = { onClick: (event: { stopPropagation: () => void }) => event.stopPropagation() };
