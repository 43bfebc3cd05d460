import { DSScreen, DSScreenLoader } from 'design-system';

import { useGetPaymentsQuery } from '~/services/membership/endpoints';
import { useGetMembership } from '~/shared/member/use-get-membership';
import '~/translations/en/membership';
import { t } from '~/translations/i18n';

import { ScreenHeader } from '../parts/ScreenHeader';
import { PaymentsError } from './PaymentsError';
import { PaymentsScreenContent } from './PaymentsScreenContent';

export function PaymentsScreen() {
  const { data, isFetching, isError } = useGetPaymentsQuery();
  const { data: membership } = useGetMembership();

  return (
    <DSScreen backgroundColor="surfaceSecondary" stickyHeader={<ScreenHeader title={t('payments.title')} />}>
      {isFetching ? (
        <DSScreenLoader />
      ) : isError ? (
        <PaymentsError />
      ) : data ? (
        <PaymentsScreenContent data={data} hasMembershipNotStarted={membership?.status === 'not_started'} />
      ) : null}
    </DSScreen>
  );
}
