/** Browsers don't tell. */
export const isScreenReaderEnabled = () => false;
