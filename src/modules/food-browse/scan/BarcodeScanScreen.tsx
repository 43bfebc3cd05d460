import { useIsFocused } from '@react-navigation/native';
import {
  DSBorderRadius,
  DSButton,
  DSColors,
  DSGrid,
  DSRotatingLoader,
  DSRoundButton,
  DSText,
  DSTopNavigation,
} from 'design-system';
import { StyleSheet, View } from 'react-native';

import { UserType } from '~/domain/test-programme/member';
import { useIsAppActive } from '~/platform/app-state/use-is-app-active';
import { CameraFailureCode } from '~/platform/camera/types';
import { promptForText } from '~/platform/dialogs';
import { settings } from '~/platform/settings';
import { AllowCameraPermissions } from '~/shared/barcode-scan/AllowCameraPermissions';
import { useCameraPermissions } from '~/shared/barcode-scan/use-camera-permissions';
import { onPressFakeScan } from '~/shared/food/barcodes/fake-scan';
import { FakeScanButton } from '~/shared/food/barcodes/FakeScanButton';
import { FoodBarcodeCamera } from '~/shared/food/barcodes/FoodBarcodeCamera';
import { useLogout } from '~/shared/identity/use-logout';
import { selectUserType } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/barcode-scan';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { ScanSheet } from './ScanSheet';
import { useFoodScan } from './use-food-scan';

/** Scans the barcode of a food and shows the result. */
export function BarcodeScanScreen() {
  const isFocused = useIsFocused();
  const isAppActive = useIsAppActive();
  const { hasCameraPermission, isCameraMissing, requestInProgress } = useCameraPermissions();
  const { scan, begin, failToRead, end } = useFoodScan();

  return (
    <View style={styles.screen}>
      {hasCameraPermission ? (
        <FoodBarcodeCamera
          isOn={isFocused && isAppActive}
          isScanning={!scan}
          onNewBarcode={({ data }) => void begin(data)}
          onFailure={({ code }) => code === CameraFailureCode.noBarcodes && void failToRead()}
        >
          {scan ? null : (
            <View style={styles.overlay}>
              <View style={styles.hint}>
                <DSText typography="p3Regular" color="textInverse">
                  {t('barcode-scan.scan-barcode')}
                </DSText>
              </View>
              {settings.isEndToEndTest ? (
                <FakeScanButton onPress={() => onPressFakeScan(({ data }) => void begin(data))} />
              ) : null}
            </View>
          )}
        </FoodBarcodeCamera>
      ) : requestInProgress ? (
        <View style={styles.overlay}>
          <DSRotatingLoader size="l" color="textInverse" />
        </View>
      ) : (
        <AllowCameraPermissions isCameraMissing={isCameraMissing}>
          <DSButton
            variant="primary"
            size="l"
            shouldFitContainer={false}
            text={t('barcode-scan.enter-barcode-manually')}
            onPress={() => promptForText(t('barcode-scan.enter-barcode'), (code) => code && void begin(code))}
          />
        </AllowCameraPermissions>
      )}
      <Header />
      <ScanSheet scan={scan} onClose={end} />
    </View>
  );
}

function Header() {
  const navigation = useAppNavigation();
  const { onLogout } = useLogout();
  const isFreeUser = useAppSelector(selectUserType) === UserType.FreeUserType;
  const logoutButton = (
    <DSRoundButton
      variant="quinary"
      size="m"
      iconName="Logout"
      accessibilityLabel={t('barcode-scan.log-out')}
      onPress={onLogout}
    />
  );
  return (
    <DSTopNavigation
      colorVariant="transparent"
      back={navigation.goBack}
      rightItems={isFreeUser ? { defaultState: { items: [{ item: logoutButton }] } } : undefined}
    />
  );
}

const styles = StyleSheet.create({
  hint: {
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
    borderRadius: DSBorderRadius.full,
    paddingHorizontal: DSGrid[16],
    paddingVertical: DSGrid[8],
  },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    gap: DSGrid[24],
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  screen: { backgroundColor: DSColors.surfaceInverse, flex: 1 },
});
