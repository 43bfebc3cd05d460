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

/** Shorter and longer ones of this kind aren't food's; they are often misread from other stripes. */
export const isReadable = ({ data, type }: Barcode) =>
  type !== 'code39' || (data.length >= 7 && data.length <= 20);

/** Whether the code can be that of a food. */
export const foodBarCodeIsValid = (code: string) => /^[^A-Za-z]{6,14}$/s.test(code);
