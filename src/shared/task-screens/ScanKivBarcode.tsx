import { useIsFocused } from '@react-navigation/native';
import {
  DSBorderRadius,
  DSColors,
  DSGrid,
  DSIcon,
  DSText,
  KivActivityIndicator,
  Touchable,
} from 'design-system';
import { AvoidOrphans } from 'design-system/blocks/text/avoid-orphans';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Barcode, BarcodeType } from '~/platform/barcode-reader/barcode';
import { promptForText } from '~/platform/dialogs';
import { settings } from '~/platform/settings';
import { AllowCameraPermissions } from '~/shared/barcode-scan/AllowCameraPermissions';
import { useCameraPermissions } from '~/shared/barcode-scan/use-camera-permissions';
import { LiveCamera } from '~/shared/camera/LiveCamera';
import { FakeScanButton } from '~/shared/food/barcodes/FakeScanButton';
import '~/translations/en/task-screens';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

/** Types of the barcodes that are printed on the contents of a kit. */
const kitBarcodeTypes: readonly BarcodeType[] = ['code128', 'itf14'];

const REST_MS = 3000;
/** Limits how much a large font size enlarges the titles, so that the camera picture has enough room. */
const MAX_FONT_SCALE = 1.4;

interface Props {
  miniTitle: string;
  mainTitle: string;
  /**
   * Called only once while the same barcode stays in front of the camera. If it resolves to false, the
   * barcode can be scanned again after a short time.
   */
  onBarcodeScanned: (barcode: Barcode) => void | Promise<boolean | void>;
  onCantScan: () => void;
  /** If true, the last barcode is still being processed. Shows a loading indicator, and doesn't scan. */
  isDisabled?: boolean;
  isScanningDisabled?: boolean;
  /** Whether the member can type the barcode. */
  shouldShowManualEntryOption?: boolean;
  /** Suggested in end-to-end tests, which can't scan a barcode. */
  debugFakeBarcode?: string;
}

/** Scans the barcode of something that came with a test kit. */
export function ScanKivBarcode({
  miniTitle,
  mainTitle,
  onBarcodeScanned,
  onCantScan,
  isDisabled = false,
  isScanningDisabled = false,
  shouldShowManualEntryOption = false,
  debugFakeBarcode,
}: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const { hasCameraPermission, isCameraMissing, requestInProgress } = useCameraPermissions();
  const navigation = useAppNavigation();
  const lastCode = useRef<string>(undefined);
  const isTaking = useRef(false);
  // Members who return to the scanner can scan the same barcode again.
  useEffect(() => {
    if (isFocused) lastCode.current = undefined;
  }, [isFocused]);

  /** Allows the barcode to be scanned again. Called after a pause, in which the member can read the error. */
  const forget = ({ data }: Barcode) => {
    if (lastCode.current === data) lastCode.current = undefined;
  };
  const takeBarcode = async (barcode: Barcode) => {
    // A label with two barcodes reports both at once, before the first one has been processed.
    if (isTaking.current || !navigation.isFocused() || barcode.data === lastCode.current) return;
    isTaking.current = true;
    lastCode.current = barcode.data;
    let isTaken: boolean | void = false;
    try {
      isTaken = await onBarcodeScanned(barcode);
    } finally {
      isTaking.current = false;
      if (isTaken === false) setTimeout(forget, REST_MS, barcode);
    }
  };
  const typeBarcode = (initialText?: string) =>
    promptForText(
      t('scan-task.enter-barcode'),
      // The barcodes of kits have capital letters, but keyboards begin with small ones.
      (typed) => typed && onBarcodeScanned({ data: typed.replace(/\s/g, '').toUpperCase(), type: '' }),
      initialText,
    );
  const isFakeScanOffered = settings.isEndToEndTest && debugFakeBarcode !== undefined;
  const isScanning = isFocused && !isDisabled && !isScanningDisabled;

  return (
    <View style={styles.scanner}>
      {hasCameraPermission ? (
        <View style={[styles.titles, { paddingTop: top + DSGrid[40] }]}>
          <DSText
            typography="p3Regular"
            color="textInverse"
            textAlign="center"
            maxFontSizeMultiplier={MAX_FONT_SCALE}
          >
            {AvoidOrphans(miniTitle)}
          </DSText>
          <DSText
            typography="lotaH5Regular"
            color="textInverse"
            textAlign="center"
            maxFontSizeMultiplier={MAX_FONT_SCALE}
            accessibilityRole="header"
          >
            {AvoidOrphans(mainTitle)}
          </DSText>
        </View>
      ) : null}
      {/* No text is on the camera picture: white text couldn't be read on the labels, which are light. */}
      <View style={styles.picture}>
        {hasCameraPermission && isFocused ? (
          <LiveCamera barcodeTypes={kitBarcodeTypes} onBarcode={isScanning ? takeBarcode : undefined}>
            <View style={styles.windowLayer}>
              <View style={styles.window} />
            </View>
          </LiveCamera>
        ) : null}
        {hasCameraPermission || requestInProgress ? null : (
          <AllowCameraPermissions isCameraMissing={isCameraMissing} />
        )}
        {isDisabled ? (
          <View style={styles.windowLayer}>
            <KivActivityIndicator size="large" />
          </View>
        ) : null}
      </View>
      <View style={[styles.foot, { paddingBottom: bottom + DSGrid[40] }]}>
        {isFakeScanOffered ? <FakeScanButton onPress={() => typeBarcode(debugFakeBarcode)} /> : null}
        {shouldShowManualEntryOption && !isFakeScanOffered ? (
          <Touchable
            accessibilityRole="button"
            disabled={isDisabled}
            hitSlop={DSGrid[8]}
            onPress={() => typeBarcode()}
            style={styles.entry}
          >
            <DSIcon name="Scan" size="m" color="textInverse" />
            <DSText typography="p3Regular" color="textInverse">
              {t('scan-task.enter-barcode-manually')}
            </DSText>
          </Touchable>
        ) : null}
        <Touchable accessibilityRole="button" disabled={isDisabled} hitSlop={DSGrid[12]} onPress={onCantScan}>
          <DSText typography="p2Light" color="textInverse" textAlign="center">
            {t('scan-task.cant-scan')}
          </DSText>
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { alignItems: 'center' },
  foot: { alignItems: 'center', gap: DSGrid[16], paddingTop: DSGrid[16] },
  picture: { flex: 1 },
  scanner: { backgroundColor: DSColors.surfaceInverse, flex: 1 },
  titles: { gap: DSGrid[16], paddingBottom: DSGrid[16], paddingHorizontal: DSGrid[48] },
  window: {
    aspectRatio: 1.1,
    borderColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    borderWidth: 2,
    // Without it the frame can't be seen on a white label.
    boxShadow: '0 0 12px #00000080',
    maxHeight: '100%',
    maxWidth: 400,
    width: '100%',
  },
  windowLayer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: DSGrid[32],
    paddingVertical: DSGrid[16],
    pointerEvents: 'none',
  },
});
