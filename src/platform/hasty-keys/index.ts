/** A phone's keyboard has to reach a control before it presses it. */
export const leaveOutHastyKeys = () => undefined;
