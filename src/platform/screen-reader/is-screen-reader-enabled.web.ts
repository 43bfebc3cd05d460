/** Always false: browsers don't report screen readers. */
export const isScreenReaderEnabled = () => false;
