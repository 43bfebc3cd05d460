import { useEffect } from 'react';

import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { onboardingImages } from '~/shared/onboarding/onboarding-images';
import '~/translations/en/first-name';
import '~/translations/en/onboarding-intro';
import { t } from '~/translations/i18n';
import {
  AppNavigators,
  CoreLoopScreens,
  FreemiumOnboardingScreens,
  useAppNavigation,
} from '~/utils/navigation';

import { useTrackPageView } from '../use-track-page-view';
import { GreetingScreen } from './GreetingScreen';
import { useGreeting } from './use-greeting';

export function OnboardingCompletedScreen() {
  const navigation = useAppNavigation();
  const { greeting, isNameMissing } = useGreeting('onboarding-complete.title');
  useTrackFreemiumAppScreenView(FreemiumOnboardingScreens.OnboardingCompleted);
  useTrackPageView('onboarding_complete', 'create_account');

  useEffect(() => {
    if (!isNameMissing) return;
    sentryService.captureException({
      title: 'Freemium-Onboarding Error, first name expected at end of onboarding',
      cause: 'No first name found in member directory',
    });
  }, [isNameMissing]);

  return (
    <GreetingScreen
      pageName="onboarding_complete"
      text={greeting}
      imageSource={onboardingImages.appIntro7}
      buttonText={t('onboarding-treatment-screen.continue-cta')}
      onPress={() =>
        navigation.navigate(AppNavigators.FreemiumTabNavigator, { screen: CoreLoopScreens.Home })
      }
    />
  );
}
