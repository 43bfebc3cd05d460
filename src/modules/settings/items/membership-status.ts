import { formattedDateForMembership } from '~/services/membership/formatters';
import type { Membership } from '~/services/membership/types';
import '~/translations/en/user-settings';
import { t } from '~/translations/i18n';

interface StatusText {
  statusKey?: string;
  /** True if the member should do something about it, for example after a failed payment. */
  textAlertStatus: boolean;
}

export function describeMembershipStatus(membership: Membership | undefined): StatusText {
  const text = (statusKey?: string, textAlertStatus = false) => ({ statusKey, textAlertStatus });
  switch (membership?.status) {
    case 'active': {
      const { cancellation_date } = membership;
      if (!cancellation_date) return text(t('user-settings.membership-active'));
      const date = formattedDateForMembership(cancellation_date);
      return text(t('user-settings.membership-expiring', { date }), true);
    }
    case 'not_started':
      return text(t('user-settings.membership-starts-soon'));
    case 'free_trial':
      return text(t('user-settings.membership-free-trial'));
    case 'unpaid':
      return text(t('user-settings.membership-unpaid'), true);
    default:
      return text();
  }
}
