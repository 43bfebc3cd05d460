import { DSGrid, DSRoundButton, DSScreen } from 'design-system';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ScanKivBarcode } from '~/shared/task-screens/ScanKivBarcode';
import '~/translations/en/scan-tube';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

/** A screen that is a scanner, with the way back over it. */
export function ScannerScreen(scanner: ComponentProps<typeof ScanKivBarcode>) {
  const navigation = useAppNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <DSScreen
      scrollDisabled
      horizontalPadding={false}
      backgroundColor="surfaceInverse"
      statusBarStyle="light-content"
    >
      <ScanKivBarcode {...scanner} />
      <View style={[styles.back, { top: top + DSGrid[16] }]}>
        <DSRoundButton
          variant="quaternary"
          size="m"
          iconName="ArrowLeftSmallCentreAligned"
          accessibilityLabel={t('scan-tube.back')}
          onPress={navigation.goBack}
        />
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({ back: { left: DSGrid[16], position: 'absolute' } });
