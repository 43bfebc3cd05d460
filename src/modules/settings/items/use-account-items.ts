import '~/translations/en/user-settings';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import type { MenuItem } from '../SettingsMenuBlock';

interface MembershipText {
  statusKey?: string;
  textAlertStatus: boolean;
}

export function useAccountItems({ statusKey, textAlertStatus }: MembershipText): MenuItem[] {
  const navigation = useAppNavigation();
  const membership: MenuItem = {
    iconName: 'MembershipCard',
    textLabel: t('user-settings.membership'),
    option: 'membership',
    indicator: statusKey,
    indicatorWithIcon: true,
    alertStyling: textAlertStatus,
    onPress: () => navigation.push('Membership'),
  };
  if (!statusKey) return [membership];
  return [
    membership,
    {
      iconName: 'PaymentHistory',
      textLabel: t('user-settings.payments'),
      option: 'payments',
      onPress: () => navigation.push('Payments'),
    },
  ];
}
