import '~/translations/en/membership';
import { t } from '~/translations/i18n';

import type { ShownMembership } from './eligibility';

/** When the plan is paid for next, when it begins, or when it ends. */
export function describePlan(membership: ShownMembership): string {
  const { status, cancellation_date, formatted_cancellation, formatted_next_payment } = membership;
  if (status === 'not_started') return t('membership.starts-soon-info');
  if (cancellation_date) return t('membership.expires-info', { date: formatted_cancellation });

  // A monthly plan is shown as running before it begins. The star leads to a note that stands below other plans.
  if (!formatted_next_payment) return t('membership.starts-soon-info').replace('*', '');
  const payment = { date: formatted_next_payment, cost: membership.formatted_price };
  if (status === 'free_trial') return t('membership.free-trial-info', payment);

  const isMonthly = status === 'active' && membership.current_phase.nickname.includes('monthly rolling');
  return t(isMonthly ? 'membership.renewal-membership-tier-info' : 'membership.renewal-info', payment);
}
