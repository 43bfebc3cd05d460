import { useMemo } from 'react';

import { useKameleoonFlag } from '~/shared/feature-flags/use-kameleoon-flag';

/** Returns whether to show the clubs for colleagues and for members of a study, by club id. */
export function useCommunityClubsGroupToggles() {
  const isInternal = useKameleoonFlag('community_show_internal_clubs', 'control') === 'treatment';
  const isInGroup1 = useKameleoonFlag('community_clubs_study_2024_efficacy_group1', 'disabled') === 'enabled';
  const isInGroup2 = useKameleoonFlag('community_clubs_study_2024_efficacy_group2', 'disabled') === 'enabled';
  return useMemo(
    () => ({
      internal_kiv_testing: isInternal,
      internal_gut_health_program: isInternal,
      study_2024_efficacy_group1: isInGroup1,
      study_2024_efficacy_group2: isInGroup2,
    }),
    [isInternal, isInGroup1, isInGroup2],
  );
}
