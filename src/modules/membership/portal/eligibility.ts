import { useEffect } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { Membership } from '~/services/membership/types';

export const shownStatuses = ['active', 'not_started', 'unpaid', 'free_trial'] as const;
export type ShownStatus = (typeof shownStatuses)[number];

export type ShownMembership = Membership & { status: ShownStatus };

const isShownStatus = (status: string): status is ShownStatus =>
  (shownStatuses as readonly string[]).includes(status);

/** Why the portal can't show what the member pays; empty when it can. */
export function getIneligibleReasons({ status, current_phase, future_phases }: Membership): string[] {
  const reasons: string[] = [];
  if (!isShownStatus(status)) reasons.push('unhandled_status');
  if (future_phases.some(({ stripe_price_id }) => stripe_price_id !== current_phase.stripe_price_id))
    reasons.push('unexpected_future_phases');
  return reasons;
}

/** The membership if the portal may show it; if not, analytics hear why. */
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
