import GreyedOutTextBlock from 'assets/images/membership/greyed_out_text_block.png';
import MembershipErrorImage from 'assets/images/membership/membership_error.png';
import { DSDefaultScreenHorizontalPadding, DSGrid, DSImage, DSText, DSToast } from 'design-system';
import { useMeasureScale } from 'design-system/blocks/text/use-measure-scale';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { openIntercomChat } from '~/shared/support/kiv-intercom';
import '~/translations/en/membership';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { Card } from '../parts/Card';

/** Includes the margins of the toast, at the normal font size. */
const TOAST_HEIGHT = 168;
const sections = ['payments.upcoming', 'payments.history'] as const;

/** Shown if the payments can't be loaded. The toast with the contact button doesn't disappear by itself. */
export function PaymentsError() {
  const navigation = useAppNavigation();
  const contactUs = () => {
    analyticsService.track({ type: 'membership_payments_page_error_contact_us_selected' });
    void openIntercomChat('payments_error_screen');
    navigation.popToTop();
  };
  return (
    <View style={styles.body}>
      {sections.map((title) => (
        <View key={title} style={styles.section}>
          <DSText typography="p2Regular" accessibilityRole="header">
            {t(title)}
          </DSText>
          <Card style={styles.card}>
            <DSImage source={MembershipErrorImage} style={styles.picture} />
            <DSImage source={GreyedOutTextBlock} style={styles.text} />
          </Card>
        </View>
      ))}
      <View style={[styles.foot, { minHeight: TOAST_HEIGHT * useMeasureScale() }]}>
        <DSToast
          message={t('payments.errors.payments-error.message')}
          icon="Warning"
          timeout={null}
          CTA1={{
            label: t('payments.errors.payments-error.cta-label'),
            accessibilityHint: t('payments.errors.payments-error.cta-hint'),
            onPress: contactUs,
          }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, gap: DSGrid[24] },
  card: { alignItems: 'center', flexDirection: 'row' },
  // Cancels the padding of the screen, because the toast has margins of its own.
  foot: { flexGrow: 1, marginHorizontal: -DSDefaultScreenHorizontalPadding },
  picture: { height: 56, width: 56 },
  section: { gap: DSGrid[8] },
  text: { flexShrink: 1, height: 42, width: 215 },
});
