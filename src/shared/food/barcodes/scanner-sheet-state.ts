import { nameTable } from '~/utils/name-table';

export const BarcodeScannerBottomSheetState = nameTable('LOADING', 'SUCCESS', 'FAILURE', 'ERROR');
export type BarcodeScannerBottomSheetState = keyof typeof BarcodeScannerBottomSheetState;

export const BarcodeScannerBottomSheetErrorType = nameTable(
  'NO_INTERNET_CONNECTION',
  'GENERIC_ERROR',
  'INVALID_BARCODE',
);
export type BarcodeScannerBottomSheetErrorType = keyof typeof BarcodeScannerBottomSheetErrorType;

/**
 * Returns the state of the sheet after a search by barcode.
 *
 * @public No screen uses this function.
 */
export function getBarcodeScannerFragmentType(
  result: { food?: unknown } | null | undefined,
): BarcodeScannerBottomSheetState {
  if (!Array.isArray(result?.food)) return 'ERROR';
  return result.food.length > 0 ? 'SUCCESS' : 'FAILURE';
}
