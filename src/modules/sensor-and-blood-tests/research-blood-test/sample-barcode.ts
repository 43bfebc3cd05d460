/** The barcode on the tube of a research sample. */
export const NIGHTINGALE_BARCODE = /^\d{12}$/;

/** No tube has this barcode. */
export const DEBUG_BARCODE = '000000000000';
