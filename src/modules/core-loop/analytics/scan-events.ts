import type { FreemiumEvent } from '~/analytics/freemium/app-events';

interface BarcodeScan {
  status: 'error' | 'failure' | 'single_success' | 'duplicate_success';
  barcodeType?: string;
  barcodeId?: string;
  /** Several ids are separated by commas. */
  foundFoodId?: string;
}

export const createBarcodeScanCompletedEvent = (scan: BarcodeScan): FreemiumEvent => ({
  event_name: 'Barcode_Scan_Completed',
  status: scan.status,
  barcode_type: scan.barcodeType,
  barcode_id: scan.barcodeId,
  found_food_id: scan.foundFoodId,
});

export const ScanditDisposedContextErrorViewedEvent: FreemiumEvent = {
  event_name: 'Scandit_Disposed_Context_Error_Viewed',
};
