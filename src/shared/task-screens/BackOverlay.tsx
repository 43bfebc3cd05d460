import { DSGrid, DSRoundButton } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import '~/translations/en/design-system';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

interface Props {
  /** Called instead of going back one screen. */
  onBack?: () => void;
}

/** A back button on top of a film or a camera picture that fills the screen. */
export function BackOverlay({ onBack }: Props) {
  const navigation = useAppNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.back, { top: top + DSGrid[16] }]}>
      <DSRoundButton
        variant="quaternary"
        size="m"
        iconName="ArrowLeftSmallCentreAligned"
        accessibilityLabel={t('design-system.back-button.accessibility-label')}
        onPress={onBack ?? navigation.goBack}
      />
    </View>
  );
}

const styles = StyleSheet.create({ back: { left: DSGrid[16], position: 'absolute' } });
