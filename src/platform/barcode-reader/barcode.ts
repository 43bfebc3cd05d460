/** Types of barcodes, with the names that `expo-camera` uses. */
export type BarcodeType = 'ean13' | 'ean8' | 'upc_a' | 'upc_e' | 'code128' | 'code39' | 'itf14';

export interface Barcode {
  data: string;
  /** The type that the barcode reader reports. */
  type: string;
}
