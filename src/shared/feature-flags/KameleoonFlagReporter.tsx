import { useEffect } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { createFreemiumIdentifiedUserProperties } from '~/analytics/freemium/user-properties';
import { kameleeonClient } from '~/platform/feature-flags';
import { useGetMemberByUsernameQuery } from '~/services/member-directory/endpoints';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { useAppSelector } from '~/store/store';

import { getMemberProfile, personPropertiesForKameleoon, type MemberProfile } from './custom-data';

function sendCustomData(visitorCode: string, memberProfile: MemberProfile) {
  for (const { index, value } of personPropertiesForKameleoon(memberProfile)) {
    kameleeonClient.addCustomData(visitorCode, index, value);
  }
  kameleeonClient.flush(visitorCode);
}

const readFlagProperties = (visitorCode: string) =>
  Object.fromEntries(
    kameleeonClient
      .getFeatureFlags()
      .map(({ key }) => [`fk_${key}`, kameleeonClient.getVariationKey(visitorCode, key)] as const)
      .filter(([, variation]) => variation !== undefined),
  );

/** Tells the experiments service who the member is, and analytics which variations the member sees. */
export function KameleoonFlagReporter({ shouldSkip }: { shouldSkip: boolean }) {
  const { username, isFreemiumMember, isFreemiumAnonymous } = useFirebaseAuthContext();
  const isReady = useAppSelector(({ app }) => app.kameleoonInitialised && app.isAnalyticsReady);
  const classicProfile = useAppSelector((state) => state.auth.user);
  const { data: member } = useGetMemberByUsernameQuery(undefined, {
    skip: shouldSkip || isFreemiumAnonymous || !username,
  });
  const freemiumProfile = member?.details;
  const isFreemiumUser = isFreemiumMember || isFreemiumAnonymous;

  useEffect(() => {
    const memberProfile = getMemberProfile({ username, freemiumProfile, classicProfile, isFreemiumUser });
    if (!isReady || !memberProfile) return;
    const visitorCode = username ?? kameleeonClient.getVisitorCode();
    sendCustomData(visitorCode, memberProfile);

    const flagProperties = readFlagProperties(visitorCode);
    if (Object.keys(flagProperties).length === 0) return;
    if (isFreemiumUser) {
      void freemiumAnalyticsService.setSessionSuperProperties(flagProperties);
      void freemiumAnalyticsService.setUserProfile(
        createFreemiumIdentifiedUserProperties({ username: username ?? '', properties: flagProperties }),
      );
    } else {
      analyticsService.setPersonProperties(flagProperties);
    }
  }, [isReady, username, isFreemiumUser, classicProfile, freemiumProfile]);

  return null;
}
