import { DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { AppMembership, GutHealthRetest, TestKit } from '~/services/membership/images';
import type { Payment } from '~/services/membership/types';
import '~/translations/en/membership';
import { t } from '~/translations/i18n';

import { InfoCard } from '../parts/InfoCard';

function getImage(purpose: string) {
  if (purpose.includes(t('membership.payment_purpose.test_kit'))) return TestKit;
  return purpose === t('membership.payment_purpose.retest') ? GutHealthRetest : AppMembership;
}

interface Props {
  title: string;
  payments: readonly Payment[];
  /** If true, shows only the first payment, without a date: the start of the membership isn't known yet. */
  hasMembershipNotStarted?: boolean;
}

export function PaymentsList({ title, payments, hasMembershipNotStarted = false }: Props) {
  const [first] = payments;
  return (
    <View style={styles.list}>
      <DSText typography="p2Regular" accessibilityRole="header">
        {title}
      </DSText>
      {hasMembershipNotStarted
        ? first && <PaymentDueSoon payment={first} />
        : payments.map((payment, place) => (
            <InfoCard
              key={place}
              imageUrl={getImage(payment.formatted_payment_purpose)}
              title={payment.formatted_payment_date}
              info={payment.formatted_payment_purpose}
              amount={payment.formatted_amount}
            />
          ))}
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
