import { DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { AppMembership, GutHealthRetest, TestKit } from '~/services/membership/images';
import type { Payment } from '~/services/membership/types';
import '~/translations/en/membership';
import { t } from '~/translations/i18n';

import { InfoCard } from '../parts/InfoCard';

const isForKit = (purpose: string) => purpose.includes(t('membership.payment_purpose.test_kit'));

function getImage(purpose: string) {
  if (isForKit(purpose)) return TestKit;
  return purpose === t('membership.payment_purpose.retest') ? GutHealthRetest : AppMembership;
}

interface Props {
  title: string;
  payments: readonly Payment[];
  /** Nobody knows yet when the membership begins, and with it the payments. */
  hasMembershipNotStarted?: boolean;
}

export function PaymentsList({ title, payments, hasMembershipNotStarted = false }: Props) {
  // The kit is paid for on known days, whenever the membership begins.
  const dated = hasMembershipNotStarted
    ? payments.filter((payment) => isForKit(payment.formatted_payment_purpose))
    : payments;
  const dueSoon = payments.find((payment) => !dated.includes(payment));
  return (
    <View style={styles.list}>
      <DSText typography="p2Regular" accessibilityRole="header">
        {title}
      </DSText>
      {dated.map((payment, place) => (
        <InfoCard
          key={place}
          imageUrl={getImage(payment.formatted_payment_purpose)}
          title={payment.formatted_payment_date}
          info={payment.formatted_payment_purpose}
          amount={payment.formatted_amount}
        />
      ))}
      {dueSoon ? <PaymentDueSoon payment={dueSoon} /> : null}
    </View>
  );
}

function PaymentDueSoon({ payment }: { payment: Payment }) {
  return (
    <>
      <InfoCard
        imageUrl={AppMembership}
        title={t('payments.due-soon')}
        info={payment.formatted_payment_purpose}
        amount={payment.formatted_amount}
      />
      <DSText typography="p4Light" color="textSecondary">
        {t('payments.starts-soon-fine-print')}
      </DSText>
    </>
  );
}

const styles = StyleSheet.create({ list: { gap: DSGrid[8] } });
