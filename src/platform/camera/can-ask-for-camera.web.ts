/** A browser doesn't say, and there are no settings that a page could open instead. */
export const canAskForCamera = async () => true;
