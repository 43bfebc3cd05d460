import { DSButton, DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import type { Currency } from '~/services/rewards/types';
import { CloseButton } from '~/shared/app-modal/CloseButton';
import type { AppModalContentProps } from '~/shared/app-modal/modal-requests';
import '~/translations/en/learning';
import { t } from '~/translations/i18n';

declare module '~/shared/app-modal/modal-requests' {
  interface AppModalInputs {
    /** `onConfirm` buys the content. If that fails, it shows an error message itself. */
    LEARNING_PURCHASE_CONFIRMATION: { price: number; currency: Currency; onConfirm: () => Promise<void> };
  }
}

/** Asks the member to confirm the price before they buy something. */
export const LearningPurchaseConfirmation = ({
  price,
  currency,
  onConfirm,
  onClose,
}: AppModalContentProps<'LEARNING_PURCHASE_CONFIRMATION'>) => (
  <View style={styles.content}>
    <View style={styles.close}>
      <CloseButton onPress={onClose} />
    </View>
    <DSText typography="nantesH5Light" textAlign="center" accessibilityRole="header">
      {t('learning.purchase-confirmation-modal.title', {
        price,
        currency: t(`currency.${currency}`, { count: price }),
      })}
    </DSText>
    <DSButton
      variant="primary"
      size="l"
      text={t('learning.purchase-confirmation-modal.cta')}
      onPress={async () => {
        await onConfirm();
        onClose();
      }}
    />
  </View>
);

const styles = StyleSheet.create({
  close: { alignSelf: 'stretch', alignItems: 'flex-end' },
  content: { alignItems: 'center', gap: DSGrid[24], paddingBottom: DSGrid[16], paddingTop: DSGrid[16] },
});
