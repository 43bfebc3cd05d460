import { useEffect } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { Membership } from '~/services/membership/types';

export const shownStatuses = ['active', 'not_started', 'unpaid', 'free_trial'] as const;
export type ShownStatus = (typeof shownStatuses)[number];

export type ShownMembership = Membership & { status: ShownStatus };

const isShownStatus = (status: string): status is ShownStatus =>
  (shownStatuses as readonly string[]).includes(status);

/** Returns the reasons why the membership can't be shown. Empty if it can. */
export function getIneligibleReasons({ status, current_phase, future_phases }: Membership): string[] {
  const reasons: string[] = [];
  if (!isShownStatus(status)) reasons.push('unhandled_status');
  if (future_phases.some(({ stripe_price_id }) => stripe_price_id !== current_phase.stripe_price_id))
    reasons.push('unexpected_future_phases');
  return reasons;
}

/** Returns the membership if it can be shown. If it can't, reports the reasons to analytics. */
export function useEligibleMembership(
  isError: boolean,
  membership?: Membership,
): ShownMembership | undefined {
  useEffect(() => {
    const reasons = [
      ...(isError ? ['error_retrieving_data'] : []),
      ...(membership ? getIneligibleReasons(membership) : []),
    ];
    for (const reason of reasons)
      analyticsService.track({ type: 'membership_ineligible_to_be_displayed', reason });
  }, [isError, membership]);

  const isEligible = !isError && membership && getIneligibleReasons(membership).length === 0;
  return isEligible ? (membership as ShownMembership) : undefined;
}
