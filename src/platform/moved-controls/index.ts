/** Does nothing: phones press the control that the finger touched first. */
export const pressTouchedControl = () => undefined;
