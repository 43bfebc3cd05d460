/** A box, but not this member's; or not the barcode of a box at all. */
export type ScanBoxIssue = 'valid-barcode' | 'invalid-barcode';

const BOX_BARCODE = /^\d{6,7}-BOX\d$/;

/** What is wrong with a scanned code; nothing with that of the member's own box. Any box will do while theirs isn't known. */
export function findBoxIssue(barcode: string, ownBarcode: string | null): ScanBoxIssue | undefined {
  if (!BOX_BARCODE.test(barcode)) return 'invalid-barcode';
  return !ownBarcode || barcode === ownBarcode ? undefined : 'valid-barcode';
}
