import { differenceInDays } from 'date-fns';

import { settings } from '~/platform/settings';
import type { ReferralOffer, ReferralSituation } from '~/store/slices/referral';
import { newDateWithArgs } from '~/utils/dates';

/** Campaigns by the country of the member's study. */
const campaigns: Readonly<Record<string, string>> = { GB: 'GB_REF_1M10P', US: 'US_REF_1M35F' };

interface Referrer {
  username?: string;
  firstName?: string;
  country?: string;
}

/**
 * Returns the page on which a member can invite friends. Returns `undefined` if there is no campaign in their
 * country, or if their name is missing.
 */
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

/** Whether the home tab hides the offer, because the member tapped it in the last 14 days. */
export function isQuiet(bannerTappedAt: string | undefined, now = new Date()): boolean {
  return bannerTappedAt !== undefined && differenceInDays(now, newDateWithArgs(bannerTappedAt)) < QUIET_DAYS;
}
