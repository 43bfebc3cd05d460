import { DSColorPalette } from 'design-system';

import { useOfferedSurvey } from '~/shared/test-programme/nps-survey/use-offered-survey';
import '~/translations/en/nps-survey';
import { t } from '~/translations/i18n';

import { CompanionAnnouncement } from '../templates/CompanionAnnouncement';
import { CompanionReferralBanner } from './banners';

/** Shows a survey if one is due, and otherwise the referral banner. */
export function CompanionSurveyOrReferral() {
  const { npsType, openSurvey, survey } = useOfferedSurvey();
  const text = npsType === 'PostInsightsNps' ? 'insights' : 'mature';
  return (
    <>
      {npsType ? (
        <CompanionAnnouncement
          backgroundColor={DSColorPalette.decorative.lime[400]}
          content={{
            variant: 'm',
            title: t(`nps-survey.${text}-banner-title`),
            body: t(`nps-survey.${text}-banner-text`),
          }}
          onPress={openSurvey}
        />
      ) : (
        <CompanionReferralBanner />
      )}
      {survey}
    </>
  );
}
