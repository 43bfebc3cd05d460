import { DSColorPalette } from 'design-system';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useHideIfExistsMutation } from '~/services/companion-tab/endpoints';
import {
  openUrlInAppBrowser,
  openUrlInDefaultBrowser,
  PushableBrowserOptions,
} from '~/shared/browser/open-url';
import { useCompanionAllFeatureFlags, useGetCompanionDataVersion } from '~/shared/companion/tab-data';
import { useReferralOffer } from '~/shared/referral/use-referral-offer';
import '~/translations/en/companion';
import { t } from '~/translations/i18n';
import { ExternalUrls, UTMParameters } from '~/utils/external-urls';
import { useAppNavigation } from '~/utils/navigation';

import communityAnnouncement from 'assets/images/community/community-announcement.png';
import plenta from 'assets/images/companion/plenta.png';
import tenPercentOff from 'assets/images/referral/ten-percent-off.png';

import { CompanionAnnouncement } from '../templates/CompanionAnnouncement';

const { decorative, core } = DSColorPalette;

export function CompanionReferralBanner() {
  const offer = useReferralOffer('banner');
  return (
    <CompanionAnnouncement
      backgroundColor={decorative.lime[400]}
      accessibilityLabel={t('companion.refer-friends.cta-share.accessibility-label')}
      accessibilityHint={t('companion.refer-friends.cta-share.accessibility-hint')}
      content={{
        variant: 'l',
        title: t('companion.refer-friends.cta-share.title'),
        body: t('companion.refer-friends.cta-share.body'),
        image: { source: tenPercentOff },
        button: { text: t('companion.refer-friends.cta-share.cta') },
      }}
      onPress={() => {
        analyticsService.track({ type: 'referral_banner_tapped', source: 'companion' });
        if (offer?.url) void openUrlInAppBrowser(offer.url, PushableBrowserOptions);
      }}
    />
  );
}

/** Invites the member to the community. After a press, the banner is hidden from the next visit on. */
export function CompanionCommunityGroupsBanner() {
  const navigation = useAppNavigation();
  const [hide] = useHideIfExistsMutation();
  const v = useGetCompanionDataVersion();
  const flags = useCompanionAllFeatureFlags();
  return (
    <CompanionAnnouncement
      backgroundColor={decorative.purple[300]}
      content={{
        variant: 'l',
        title: t('companion.community-banner.title'),
        body: t('companion.community-banner.body'),
        image: { source: communityAnnouncement },
        button: { text: t('companion.community-banner.cta'), variant: 'secondary' },
      }}
      onPress={() => {
        analyticsService.track({ type: 'community_companion_banner_tapped' });
        navigation.navigate('HomeTabs', { screen: 'Community' });
        const component_name = 'COMMUNITY_GROUPS_BANNER';
        void hide({ publicHiddenComponentCreateRequest: { component_name, v }, 'X-Feature-Flags': flags });
      }}
    />
  );
}

export const CompanionPlenta = () => (
  <CompanionAnnouncement
    backgroundColor={core.lightNeutral[200]}
    content={{
      variant: 'l',
      title: t('companion.plenta.title'),
      body: t('companion.plenta.body'),
      image: { source: plenta },
      button: { text: t('companion.plenta.CTA'), variant: 'secondary' },
    }}
    onPress={() => void openUrlInDefaultBrowser(`${ExternalUrls.Plenta}?${UTMParameters.CompanionPlenta}`)}
  />
);
