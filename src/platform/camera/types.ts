import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { Barcode, BarcodeType } from '~/platform/barcode-reader/barcode';
import type { PermissionStatus } from '~/platform/permissions/use-permission';

/** The camera permission, or "missing" if no camera was found. */
export type CameraStatus = PermissionStatus | 'missing';

export interface CameraHandle {
  /** Takes an upright photo and returns its URI. Waits for a camera that is still starting. */
  takePhoto: () => Promise<string>;
}

export const CameraFailureCode = { noPicture: 2, noBarcodes: 3 } as const;

export interface CameraFailure {
  code: number;
  message: string;
}

export interface CameraProps {
  ref?: Ref<CameraHandle>;
  facing?: 'back' | 'front';
  flash?: 'on' | 'off';
  zoom?: number;
  /** Pass the same array on every render. In browsers, a new one restarts the barcode reader. */
  barcodeTypes?: readonly BarcodeType[];
  /** Called repeatedly while a barcode is in view. Leave it out to pause scanning. */
  onBarcode?: (barcode: Barcode) => void;
  onFailure?: (failure: CameraFailure) => void;
  style?: StyleProp<ViewStyle>;
}
