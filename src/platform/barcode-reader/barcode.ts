/** Kinds of barcodes, by the names that the phone's camera gives them. */
export type BarcodeType = 'ean13' | 'ean8' | 'upc_a' | 'upc_e' | 'code128' | 'code39' | 'itf14';

export interface Barcode {
  data: string;
  /** Its kind, as the reader calls it. */
  type: string;
}
