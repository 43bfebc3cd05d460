import { lazyScreen } from '~/shared/navigation/lazy-screen';

/** Contents of the app's modal after a barcode was scanned. The capture screen preloads all of them. */
export const barcodeModals = {
  CORE_LOOP_BARCODE_LOADING: lazyScreen(
    async () => (await import('./capture/barcode-modals/CoreLoopBarcodeLoading')).CoreLoopBarcodeLoading,
  ),
  CORE_LOOP_BARCODE_ERROR: lazyScreen(
    async () => (await import('./capture/barcode-modals/CoreLoopBarcodeError')).CoreLoopBarcodeError,
  ),
  CORE_LOOP_BARCODE_FAILED: lazyScreen(
    async () => (await import('./capture/barcode-modals/CoreLoopBarcodeFailed')).CoreLoopBarcodeFailed,
  ),
  CORE_LOOP_BARCODE_SINGLE_RESULT: lazyScreen(
    async () =>
      (await import('./capture/barcode-modals/CoreLoopBarcodeSingleResult')).CoreLoopBarcodeSingleResult,
  ),
  CORE_LOOP_BARCODE_MULTIPLE_RESULTS: lazyScreen(
    async () =>
      (await import('./capture/barcode-modals/CoreLoopBarcodeMultipleResults'))
        .CoreLoopBarcodeMultipleResults,
  ),
};
