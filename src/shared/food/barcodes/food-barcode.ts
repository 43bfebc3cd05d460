import type { Barcode, BarcodeType } from '~/platform/barcode-reader/barcode';

/** The kinds of barcodes on packs of food. */
export const foodBarcodeTypes: readonly BarcodeType[] = [
  'ean8',
  'upc_e',
  'ean13',
  'upc_a',
  'code128',
  'code39',
  'itf14',
];

/**
 * False for Code 39 barcodes that are too short or too long for a food. Cameras often misread other stripes
 * as such barcodes.
 */
export const isReadable = ({ data, type }: Barcode) =>
  type !== 'code39' || (data.length >= 7 && data.length <= 20);

/** Whether the code can be that of a food: 6 to 14 characters without letters. */
export const foodBarCodeIsValid = (code: string) => /^[^A-Za-z]{6,14}$/s.test(code);
