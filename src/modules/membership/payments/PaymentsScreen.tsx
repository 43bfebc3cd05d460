import { DSButton, DSScreen } from 'design-system';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { useGetPaymentsQuery } from '~/services/membership/endpoints';
import { Loaded } from '~/shared/lists/Loaded';
import { useGetMembership } from '~/shared/member/use-get-membership';
import { openIntercomChat } from '~/shared/support/kiv-intercom';
import '~/translations/en/membership';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { ScreenHeader } from '../parts/ScreenHeader';
import { PaymentsScreenContent } from './PaymentsScreenContent';

export function PaymentsScreen() {
  const payments = useGetPaymentsQuery();
  useAppStateEffect({ onForeground: () => void payments.refetch() });
  const { data: membership } = useGetMembership();

  return (
    <DSScreen backgroundColor="surfaceSecondary" stickyHeader={<ScreenHeader title={t('payments.title')} />}>
      <Loaded
        query={payments}
        failure={{ body: t('payments.errors.payments-error.message'), children: <ContactUs /> }}
      >
        {(data) => (
          <PaymentsScreenContent data={data} hasMembershipNotStarted={membership?.status === 'not_started'} />
        )}
      </Loaded>
    </DSScreen>
  );
}

function ContactUs() {
  const navigation = useAppNavigation();
  const contactUs = () => {
    analyticsService.track({ type: 'membership_payments_page_error_contact_us_selected' });
    void openIntercomChat('payments_error_screen');
    navigation.popToTop();
  };
  return (
    <DSButton
      variant="tertiary"
      size="l"
      text={t('payments.errors.payments-error.cta-label')}
      accessibilityHint={t('payments.errors.payments-error.cta-hint')}
      onPress={contactUs}
    />
  );
}
