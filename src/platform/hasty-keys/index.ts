/** Does nothing: on phones, the keyboard only presses a control that the member has moved to. */
export const ignoreUnintendedKeyPresses = () => undefined;
