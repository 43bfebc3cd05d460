import { DSGrid, DSRoundButton, DSScreen } from 'design-system';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import '~/translations/en/design-system';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { ScanKivBarcode } from './ScanKivBarcode';

interface Props extends ComponentProps<typeof ScanKivBarcode> {
  onBack?: () => void;
  /** Stands over the scanner. */
  children?: ReactNode;
}

/** A screen that is a scanner, with the way back over it. */
export function ScannerScreen({ onBack, children, ...scanner }: Props) {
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
          onPress={onBack ?? navigation.goBack}
        />
      </View>
      {children}
    </DSScreen>
  );
}

const styles = StyleSheet.create({ back: { left: DSGrid[16], position: 'absolute' } });
