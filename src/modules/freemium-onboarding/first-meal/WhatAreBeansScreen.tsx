import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { PageScreen } from '~/shared/onboarding/PageScreen';
import '~/translations/en/first-meal';
import { t } from '~/translations/i18n';
import { CoreLoopScreens, FreemiumOnboardingScreens, useAppNavigation } from '~/utils/navigation';

import { ImageTemplate } from '../page-templates/ImageTemplate';
import { PagePicture } from '../page-templates/PagePicture';
import { servedPictures } from '../served-pictures';
import { useTrackPageView } from '../use-track-page-view';

const pageName = 'what_are_beans';

/** Explains beans, the currency that the first meal has just earned. */
export function WhatAreBeansScreen() {
  const navigation = useAppNavigation();
  useTrackFreemiumAppScreenView(FreemiumOnboardingScreens.WhatAreBeans);
  useTrackPageView(pageName);
  return (
    <PageScreen>
      <ImageTemplate
        pageName={pageName}
        text={t('what-are-beans-screen.body')}
        renderBody={() => <PagePicture source={servedPictures.WHAT_ARE_BEANS} />}
        buttonText={t('what-are-beans-screen.cta')}
        onPress={() => navigation.navigate(CoreLoopScreens.MindfulEatingStreak)}
      />
    </PageScreen>
  );
}
