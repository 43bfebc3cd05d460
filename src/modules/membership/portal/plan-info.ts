import '~/translations/en/membership';
import { t } from '~/translations/i18n';

import type { ShownMembership } from './eligibility';

/** Returns a text about the next payment, the start or the end of the plan. */
export function describePlan(membership: ShownMembership): string {
  const { status, cancellation_date, formatted_cancellation, formatted_next_payment } = membership;
  if (status === 'not_started') return t('membership.starts-soon-info');
  if (cancellation_date) return t('membership.expires-info', { date: formatted_cancellation });

  // Without a next payment, the plan hasn't started yet. The asterisk refers to a note that is only shown
  // with the status `not_started`.
  if (!formatted_next_payment) return t('membership.starts-soon-info').replace('*', '');
  const payment = { date: formatted_next_payment, cost: membership.formatted_price };
  if (status === 'free_trial') return t('membership.free-trial-info', payment);

  const isMonthly = status === 'active' && membership.current_phase.nickname.includes('monthly rolling');
  return t(isMonthly ? 'membership.renewal-membership-tier-info' : 'membership.renewal-info', payment);
}
