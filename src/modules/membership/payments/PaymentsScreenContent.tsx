import { DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import type { Payments } from '~/services/membership/types';
import '~/translations/en/membership';
import { t } from '~/translations/i18n';

import { ChatButton } from '../parts/ChatButton';
import { Faqs } from '../parts/Faqs';
import { PaymentsList } from './PaymentsList';

interface Props {
  data: Payments;
  hasMembershipNotStarted: boolean;
}

export function PaymentsScreenContent({ data, hasMembershipNotStarted }: Props) {
  return (
    <View style={styles.body}>
      <PaymentsList
        title={t('payments.upcoming')}
        payments={data.upcoming_payments}
        hasMembershipNotStarted={hasMembershipNotStarted}
      />
      {data.payments.length > 0 ? (
        <PaymentsList title={t('payments.history')} payments={data.payments} />
      ) : null}
      <View style={styles.questions}>
        <DSText typography="p2Regular" accessibilityRole="header">
          {t('payments.faqs')}
        </DSText>
        <Faqs pageType="payments" isOpened={false} />
      </View>
      <ChatButton
        text="payments.contact-us.message"
        label="payments.contact-us.label"
        hint="payments.contact-us.hint"
        event="membership_payments_page_contact_us_selected"
        location="payments_screen"
        returnsToFirstScreen
      />
    </View>
  );
}

const styles = StyleSheet.create({ body: { gap: DSGrid[24] }, questions: { gap: DSGrid[8] } });
