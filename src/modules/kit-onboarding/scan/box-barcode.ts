/** `valid-barcode` is the box of another member. `invalid-barcode` isn't the barcode of a box. */
export type ScanBoxIssue = 'valid-barcode' | 'invalid-barcode';

const BOX_BARCODE = /^\d{6,7}-BOX\d$/;

/**
 * Returns the problem with a scanned barcode, or `undefined` if there is none. Accepts any box if the
 * member's own barcode isn't known.
 */
export function findBoxIssue(barcode: string, ownBarcode: string | null): ScanBoxIssue | undefined {
  if (!BOX_BARCODE.test(barcode)) return 'invalid-barcode';
  return !ownBarcode || barcode === ownBarcode ? undefined : 'valid-barcode';
}
