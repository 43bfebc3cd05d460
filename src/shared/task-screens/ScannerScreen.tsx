import { DSGrid, DSRoundButton, DSScreen } from 'design-system';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import '~/translations/en/shared';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { ScanKivBarcode } from './ScanKivBarcode';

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
          accessibilityLabel={t('design-system.back-button.accessibility-label')}
          onPress={navigation.goBack}
        />
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({ back: { left: DSGrid[16], position: 'absolute' } });
