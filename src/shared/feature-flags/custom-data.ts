import { buildClassicProfilePersonProperties } from '~/analytics/classic/person-properties';
import type { Properties } from '~/analytics/properties';
import type { MemberProfile as ClassicProfile } from '~/domain/test-programme/member';

/** Index of each custom data field, as it is defined in the experiments service. */
export const kameleoonCustomIndexes = {
  mixpanel_cohort: 0,
  tags: 3,
  user_type: 4,
  name: 5,
  sex: 6,
  date_of_birth: 7,
  results_shipped_at: 8,
  country: 9,
  study_type: 10,
  set_meal_type: 11,
  cohort: 12,
  test_start_at: 13,
  test_end_at: 14,
  plan_start_at: 15,
  check_in_start: 16,
  plan_start_day_of_week: 17,
  app: 18,
  timezone: 19,
  cgm_sensor_type: 20,
  blood_test_type_custom_data_index: 21,
  big_query_audiences: 22,
} as const;

const ProfileType = { Freemium: 'Freemium', Classic: 'Classic' } as const;

interface FreemiumProfile {
  username: string;
  email_address?: string | null;
  sex?: string | null;
  date_of_birth?: string | null;
}

export type MemberProfile =
  | { type: typeof ProfileType.Classic; profile: ClassicProfile }
  | { type: typeof ProfileType.Freemium; profile: FreemiumProfile };

interface KnownProfiles {
  username?: string;
  freemiumProfile?: FreemiumProfile;
  classicProfile?: ClassicProfile;
  isFreemiumUser: boolean;
}

export function getMemberProfile(known: KnownProfiles): MemberProfile | undefined {
  const { username, freemiumProfile, classicProfile, isFreemiumUser } = known;
  // Right after a log-out in another tab, `classicProfile` is still set.
  if (username === undefined) return undefined;
  if (!isFreemiumUser) return classicProfile && { type: ProfileType.Classic, profile: classicProfile };
  return { type: ProfileType.Freemium, profile: freemiumProfile ?? { username } };
}

const {
  mixpanel_cohort,
  big_query_audiences,
  blood_test_type_custom_data_index: blood_test_type,
  ...sameNames
} = kameleoonCustomIndexes;
const classicIndexes = { ...sameNames, blood_test_type };

const { user_type, name, sex, date_of_birth, country } = sameNames;
const freemiumIndexes = { user_type, name, sex, date_of_birth, country };

/** Also sends fields without a value, as an empty string: they may have had a value before. */
const toCustomData = (indexes: Readonly<Record<string, number>>, properties: Properties) =>
  Object.entries(indexes).map(([field, index]) => ({ index, value: String(properties[field] ?? '') }));

/** Includes `sex` and `date_of_birth` only if the member has an account. */
const buildFreeProfilePersonProperties = (profile: FreemiumProfile) => ({
  name: profile.username,
  ...(profile.email_address !== undefined && { sex: profile.sex, date_of_birth: profile.date_of_birth }),
});

/** Returns the custom data by which experiments can target members. */
export const personPropertiesForKameleoon = ({ type, profile }: MemberProfile) =>
  type === ProfileType.Classic
    ? toCustomData(classicIndexes, buildClassicProfilePersonProperties(profile))
    : toCustomData(freemiumIndexes, buildFreeProfilePersonProperties(profile));
