import { Loaded } from '~/shared/lists/Loaded';
import { useGetMembership } from '~/shared/member/use-get-membership';
import '~/translations/en/user-settings';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { describeMembershipStatus } from './items/membership-status';
import { SettingsMenuBlock, SettingsMenuRow } from './SettingsMenuBlock';

/**
 * Shows rows for the membership and its payments. Without a current membership, there is no row for payments.
 */
export function AccountBlock() {
  const navigation = useAppNavigation();
  const query = useGetMembership();
  const { statusKey, textAlertStatus } = describeMembershipStatus(query.currentData);
  return (
    <SettingsMenuBlock
      title={t('user-settings.account-settings')}
      menuItems={[
        {
          iconName: 'MembershipCard',
          textLabel: t('user-settings.membership'),
          option: 'membership',
          indicator: statusKey,
          indicatorWithIcon: true,
          alertStyling: textAlertStatus,
          onPress: () => navigation.push('Membership'),
        },
      ]}
    >
      <Loaded query={query} isPart>
        {() =>
          statusKey ? (
            <SettingsMenuRow
              iconName="PaymentHistory"
              textLabel={t('user-settings.payments')}
              option="payments"
              onPress={() => navigation.push('Payments')}
            />
          ) : null
        }
      </Loaded>
    </SettingsMenuBlock>
  );
}
