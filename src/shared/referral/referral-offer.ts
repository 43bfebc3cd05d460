import { differenceInDays } from 'date-fns';

import { settings } from '~/platform/settings';
import type { ReferralOffer, ReferralSituation } from '~/store/slices/referral';
import { newDateWithArgs } from '~/utils/dates';

/** By the country of the member's study. */
const campaigns: Readonly<Record<string, string>> = { GB: 'GB_REF_1M10P', US: 'US_REF_1M35F' };

interface Referrer {
  username?: string;
  firstName?: string;
  country?: string;
}

/** The page on which a member invites friends; none where no campaign runs. */
export function createReferralOffer(
  { username, firstName, country = '' }: Referrer,
  source: ReferralSituation,
): ReferralOffer | undefined {
  const campaign = campaigns[country.toUpperCase()];
  if (!campaign || !username || !firstName) return undefined;
  const query = { campaign, username, firstname: firstName, country: country.toUpperCase(), source };
  const pairs = Object.entries(query).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return { url: `${settings.websiteHost}/refer-a-friend-v2?${pairs.join('&')}` };
}

const QUIET_DAYS = 14;

/** After a tap, the home tab doesn't offer it again for a while. */
export function isQuiet(bannerTappedAt: string | undefined, now = new Date()): boolean {
  return bannerTappedAt !== undefined && differenceInDays(now, newDateWithArgs(bannerTappedAt)) < QUIET_DAYS;
}
