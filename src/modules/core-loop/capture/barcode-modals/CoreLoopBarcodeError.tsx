import barcodeScanError from 'assets/images/core-loop/barcode-scan-error.png';
import { DSGrid, DSText } from 'design-system';
import { Image, StyleSheet, View } from 'react-native';

import type { AppModalContentProps } from '~/shared/app-modal/modal-requests';
import '~/translations/en/barcode-scan';
import { t } from '~/translations/i18n';

import { useTrackScan } from './use-track-scan';

export function CoreLoopBarcodeError({ errorType }: AppModalContentProps<'CORE_LOOP_BARCODE_ERROR'>) {
  useTrackScan({ status: 'error' });
  const error = errorType === 'INVALID_BARCODE' ? 'invalid-barcode-error' : 'generic-error';
  return (
    <View style={styles.column}>
      <Image source={barcodeScanError} style={styles.image} />
      <DSText typography="nantesH6Light" textAlign="center" accessibilityRole="header">
        {t(`core-loop-barcode-error.${error}.title`)}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DSGrid[16], paddingBottom: DSGrid[32], paddingTop: DSGrid[16] },
  image: { height: 100, width: 148 },
});
