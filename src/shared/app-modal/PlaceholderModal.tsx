import { DSButton, DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/app-modal';
import { t } from '~/translations/i18n';

import { useAppModal } from './AppModalProvider';

/** Stands where a feature that is still to come will put its content. */
export function PlaceholderModal({ onClose }: { onClose: () => void }) {
  const { state } = useAppModal();
  return (
    <View style={styles.content}>
      <DSText typography="nantesH4Light" textAlign="center" accessibilityRole="header">
        {state.type}
      </DSText>
      <DSButton variant="tertiary" size="l" text={t('app-modal.close')} onPress={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({ content: { gap: DSGrid[24], paddingVertical: DSGrid[32] } });
