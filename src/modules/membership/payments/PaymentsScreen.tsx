import { DSScreen, DSScreenLoader } from 'design-system';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { useGetPaymentsQuery } from '~/services/membership/endpoints';
import { Loaded } from '~/shared/lists/Loaded';
import { useGetMembership } from '~/shared/member/use-get-membership';
import '~/translations/en/membership';
import { t } from '~/translations/i18n';

import { ScreenHeader } from '../parts/ScreenHeader';
import { PaymentsError } from './PaymentsError';
import { PaymentsScreenContent } from './PaymentsScreenContent';

export function PaymentsScreen() {
  const payments = useGetPaymentsQuery();
  useAppStateEffect({ onForeground: () => void payments.refetch() });
  const { data: membership } = useGetMembership();

  return (
    <DSScreen backgroundColor="surfaceSecondary" stickyHeader={<ScreenHeader title={t('payments.title')} />}>
      {payments.isError && !payments.currentData ? <PaymentsError /> : null}
      <Loaded query={payments} isPart placeholder={<DSScreenLoader />}>
        {(data) => (
          <PaymentsScreenContent data={data} hasMembershipNotStarted={membership?.status === 'not_started'} />
        )}
      </Loaded>
    </DSScreen>
  );
}
