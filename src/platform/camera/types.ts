import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { Barcode, BarcodeType } from '~/platform/barcode-reader/barcode';
import type { PermissionStatus } from '~/platform/permissions/use-permission';

/** Whether the member lets the app use the camera; "missing" where there is none to allow. */
export type CameraStatus = PermissionStatus | 'missing';

export interface CameraHandle {
  /** Gives the address of the photo, which stands upright. Waits for a camera that is still starting. */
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
  /** The same list at every drawing. */
  barcodeTypes?: readonly BarcodeType[];
  /** Barcodes are looked for while this is given. It is called again and again while one stays in view. */
  onBarcode?: (barcode: Barcode) => void;
  onFailure?: (failure: CameraFailure) => void;
  style?: StyleProp<ViewStyle>;
}
