import { DSCard, DSColors, DSIcon, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/membership';
import { t } from '~/translations/i18n';

import { Card } from '../parts/Card';
import { ChatButton } from '../parts/ChatButton';
import { Faqs } from '../parts/Faqs';
import type { ShownMembership } from './eligibility';
import { MembershipBenefits } from './MembershipBenefits';
import { MembershipCancellationButton } from './MembershipCancellationButton';

/** Shows the information and the buttons that match the status of the membership. */
export function MembershipDetails({ membership }: { membership: ShownMembership }) {
  switch (membership.status) {
    case 'active':
      return <Active membership={membership} />;
    case 'not_started':
      return <NotStarted />;
    case 'unpaid':
      return <Unpaid />;
    case 'free_trial':
      return <FreeTrial />;
  }
}

function Active({ membership }: { membership: ShownMembership }) {
  const isCancelled = Boolean(membership.cancellation_date);
  return (
    <>
      <MembershipBenefits hasExpired={isCancelled} />
      {isCancelled ? (
        <ChatButton
          text="membership.renew-membership.label"
          hint="membership.renew-membership.hint"
          event="membership_portal_renew_membership_selected"
          location="membership_screen"
        />
      ) : (
        <MembershipCancellationButton cancellationUrl={membership.cancellation_url} />
      )}
    </>
  );
}

function NotStarted() {
  return (
    <>
      <DSText typography="p4Light" color="textSecondary">
        {t('membership.starts-soon-fine-print')}
      </DSText>
      <Faqs pageType="membership" />
      <ChatButton
        text="membership.starts-soon-contact-us.message"
        label="membership.starts-soon-contact-us.label"
        hint="membership.starts-soon-contact-us.hint"
        event="membership_portal_contact_us_selected"
        location="membership_screen"
        returnsToFirstScreen
      />
    </>
  );
}

function Unpaid() {
  return (
    <>
      <Card style={styles.warning}>
        <DSIcon name="Warning" size="s" />
        <DSText typography="p4Regular" style={styles.warningText}>
          {t('membership.unpaid-error')}
        </DSText>
      </Card>
      <View style={styles.foot}>
        <ChatButton
          text="membership.fix-payment.label"
          hint="membership.fix-payment.hint"
          event="membership_portal_fix_payment_selected"
          location="membership_screen"
        />
      </View>
    </>
  );
}

function FreeTrial() {
  return (
    <>
      <DSCard
        title={t('membership.free-trial.info-card.title')}
        body={t('membership.free-trial.info-card.description')}
      />
      <MembershipBenefits />
      <MembershipCancellationButton isFreeTrial />
    </>
  );
}

const styles = StyleSheet.create({
  foot: { flexGrow: 1, justifyContent: 'flex-end' },
  warning: { alignItems: 'center', backgroundColor: DSColors.surfaceTertiary, flexDirection: 'row' },
  warningText: { flex: 1 },
});
