/** Printed on the tube of a research sample. */
export const NIGHTINGALE_BARCODE = /^\d{12}$/;

/** Such as no tube carries. */
export const DEBUG_BARCODE = '000000000000';
