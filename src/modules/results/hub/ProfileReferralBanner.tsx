import tenPercentOff from 'assets/images/referral/ten-percent-off.png';
import { DSAnnouncement, DSColorPalette } from 'design-system';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { openUrlInAppBrowser, PushableBrowserOptions } from '~/shared/browser/open-url';
import '~/translations/en/referral';
import { t } from '~/translations/i18n';

import { useReferralOffer } from '~/shared/referral/use-referral-offer';

export function ProfileReferralBanner() {
  const offer = useReferralOffer('app-menu');
  const share = () => {
    analyticsService.track({ type: 'referral_banner_tapped', source: 'profile' });
    if (offer) void openUrlInAppBrowser(offer.url, PushableBrowserOptions);
  };
  return (
    <DSAnnouncement
      orientation="horizontal"
      borderStyle="rounded"
      backgroundColor={DSColorPalette.decorative.lime[400]}
      content={{
        variant: 'm',
        title: t('profile.refer-friends.cta-share.title'),
        body: t('profile.refer-friends.cta-share.body'),
        image: { source: tenPercentOff },
      }}
      testID="ProfileReferralBanner"
      accessibilityLabel={t('profile.refer-friends.cta-share.accessibility-label')}
      accessibilityHint={t('profile.refer-friends.cta-share.accessibility-hint')}
      onPress={share}
    />
  );
}
