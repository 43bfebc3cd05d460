import { freemiumBrazeService } from '~/analytics/freemium/providers/braze';
import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { OnboardingV5Variant, useGetOnboardingV5Variant } from '~/shared/onboarding/use-onboarding-variant';
import { onboardingImages } from '~/shared/onboarding/onboarding-images';
import '~/translations/en/first-name';
import { t } from '~/translations/i18n';
import { getUserCountryRegion } from '~/translations/locale';
import {
  AppNavigators,
  CoreLoopScreens,
  FreemiumOnboardingScreens,
  useAppNavigation,
} from '~/utils/navigation';

import { useTrackPageView } from '../use-track-page-view';
import { GreetingScreen } from './GreetingScreen';
import { useGreeting } from './use-greeting';

const pageName = 'nice_to_meet_you';

/**
 * Opts in to marketing emails, but only in the US. There, `CreateAccountScreen` says that a new account
 * includes them.
 */
function optInToMarketing() {
  if (getUserCountryRegion() !== 'US') return;
  try {
    freemiumBrazeService.optInToMarketing();
  } catch (cause) {
    sentryService.captureException({ title: 'Freemium-Onboarding Error', cause });
  }
}

export function AccountCreatedScreen() {
  const navigation = useAppNavigation();
  const isControl = useGetOnboardingV5Variant() === OnboardingV5Variant.Control;
  const { greeting } = useGreeting(isControl ? 'account-created.title' : 'account-created.title-treatment');
  useTrackFreemiumAppScreenView(FreemiumOnboardingScreens.AccountCreated);
  useTrackPageView(pageName, 'create_account');

  // Resets the navigation, so that the member can't go back to the onboarding.
  const home = { name: AppNavigators.FreemiumTabNavigator, params: { screen: CoreLoopScreens.Home } };
  const openHome = () => {
    optInToMarketing();
    navigation.reset({ index: 0, routes: [home] });
  };
  const openCamera = () => {
    optInToMarketing();
    navigation.reset({ index: 1, routes: [home, { name: CoreLoopScreens.Capture }] });
  };

  const page = { pageName, text: greeting, imageSource: onboardingImages.appIntro5 };
  if (isControl) {
    return <GreetingScreen {...page} buttonText={t('account-created.cta-continue')} onPress={openHome} />;
  }
  return (
    <GreetingScreen
      {...page}
      buttonText={t('account-created.cta-treatment')}
      onPress={openCamera}
      secondaryButtonText={t('account-created.secondary-cta-treatment')}
      onPressSecondaryButton={openHome}
    />
  );
}
