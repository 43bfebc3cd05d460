/** A phone reads a dialog from its top. */
export const DialogName = () => null;
