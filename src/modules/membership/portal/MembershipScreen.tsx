import { DSGrid, DSScreen, DSText, DSScreenLoader } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { membershipImage } from '~/services/membership/images';
import { LateNotice } from '~/shared/lists/LateNotice';
import { LoadFailureLine } from '~/shared/lists/LoadFailureLine';
import { useGetMembership } from '~/shared/member/use-get-membership';
import '~/translations/en/membership';
import '~/translations/en/shell';
import { t } from '~/translations/i18n';

import { InfoCard } from '../parts/InfoCard';
import { ScreenHeader } from '../parts/ScreenHeader';
import { useEligibleMembership } from './eligibility';
import { MembershipBenefits } from './MembershipBenefits';
import { MembershipCancellationButton } from './MembershipCancellationButton';
import { MembershipDetails } from './MembershipDetails';
import { describePlan } from './plan-info';

/** Shows the member's plan. If it can't be shown, members can still cancel. */
export function MembershipScreen() {
  const { data, isLoading, isError, refetch } = useGetMembership();
  const membership = useEligibleMembership(isError && !data, data);

  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={<ScreenHeader title={t('membership.title')} />}
    >
      {isLoading ? (
        <>
          <DSScreenLoader />
          <LateNotice />
        </>
      ) : membership ? (
        <View style={styles.body}>
          {isError ? <LoadFailureLine title={t('load-failure.out-of-date')} onTryAgain={refetch} /> : null}
          <View style={styles.plan}>
            <DSText typography="p2Regular" accessibilityRole="header">
              {t('membership.current-plan')}
            </DSText>
            <InfoCard
              imageUrl={membershipImage[membership.membership_type]}
              title={membership.membership_type}
              info={describePlan(membership)}
            />
          </View>
          <MembershipDetails membership={membership} />
        </View>
      ) : (
        <View style={styles.body}>
          {isError ? <LoadFailureLine onTryAgain={refetch} /> : null}
          <MembershipBenefits />
          <MembershipCancellationButton cancellationUrl={data?.cancellation_url} />
        </View>
      )}
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, gap: DSGrid[24] },
  plan: { gap: DSGrid[8] },
});
