import { useEffect, useRef, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Barcode } from '~/platform/barcode-reader/barcode';
import type { CameraFailure, CameraHandle } from '~/platform/camera/types';
import { LiveCamera } from '~/shared/camera/LiveCamera';

import { foodBarcodeTypes, isReadable } from './food-barcode';
import { Viewfinder } from './Viewfinder';

/**
 * When scanning resumes, the last barcode is ignored for this long, so that the member can aim elsewhere. In
 * milliseconds.
 */
const SAME_BARCODE_PAUSE_MS = 3000;

interface Props {
  ref?: Ref<CameraHandle>;
  isOn: boolean;
  isScanning: boolean;
  /** Called with each new barcode. Set `isScanning` to false while you process it. */
  onNewBarcode: (barcode: Barcode) => void;
  onFailure?: (failure: CameraFailure) => void;
  /** Drawn over the picture. */
  children?: ReactNode;
}

/** Shows the camera's picture with a frame, and scans it for barcodes of foods. */
export function FoodBarcodeCamera({ ref, isOn, isScanning, onNewBarcode, onFailure, children }: Props) {
  const last = useRef({ data: '', restsUntil: 0 });
  useEffect(() => {
    if (isScanning) last.current.restsUntil = Date.now() + SAME_BARCODE_PAUSE_MS;
  }, [isScanning]);

  const takeBarcode = (barcode: Barcode) => {
    const { data, restsUntil } = last.current;
    if (!isReadable(barcode) || (barcode.data === data && Date.now() < restsUntil)) return;
    last.current.data = barcode.data;
    onNewBarcode(barcode);
  };

  if (!isOn) return null;
  return (
    <View style={StyleSheet.absoluteFill}>
      <LiveCamera
        ref={ref}
        barcodeTypes={foodBarcodeTypes}
        onBarcode={isScanning ? takeBarcode : undefined}
        onFailure={onFailure}
      >
        <Viewfinder />
        {children}
      </LiveCamera>
    </View>
  );
}
