import { settings } from '~/platform/settings';
import { useIsDevMenuAccessEnabled } from '~/shared/feature-flags/use-is-dev-menu-access-enabled';
import { useConfirmLogout } from '~/shared/identity/use-confirm-logout';
import { openKivFAQs } from '~/shared/support/kiv-intercom';
import { useProfile } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/user-settings';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import type { MenuItem } from '../SettingsMenuBlock';

/**
 * Whether to show the developer menu: to testers, to members with the feature flag, to staff, and while
 * emulating a member without an email address.
 */
function useHasDeveloperAccess(email: string | undefined): boolean {
  const isAllowed = useIsDevMenuAccessEnabled();
  const isEmulating = useAppSelector((state) => state.auth.emulateUser !== undefined);
  return isAllowed || (email ? email.endsWith(settings.staffEmailDomain) : isEmulating);
}

export function useHelpAndAccountItems(): MenuItem[] {
  const navigation = useAppNavigation();
  const confirmLogout = useConfirmLogout();
  const email = useProfile()?.email;
  const isDeveloper = useHasDeveloperAccess(email);

  const devMenu: MenuItem = {
    iconName: 'Test',
    textLabel: 'Dev menu',
    option: 'dev_menu',
    onPress: () => navigation.push('DevMenu'),
  };
  return [
    ...(isDeveloper ? [devMenu] : []),
    {
      iconName: 'Faq',
      textLabel: t('user-settings.faq'),
      option: 'faq',
      onPress: () => void openKivFAQs('settings_menu'),
    },
    {
      iconName: 'Logout',
      textLabel: t('user-settings.logout'),
      subLabel: email,
      option: 'log_out',
      onPress: confirmLogout,
    },
  ];
}
