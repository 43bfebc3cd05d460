/** Always true: browsers don't say whether they would ask, and a page can't open their settings instead. */
export const canAskForCamera = async () => true;
