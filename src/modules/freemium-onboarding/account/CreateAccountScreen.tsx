import { DSGrid, DSImage, DSScreen, DSText, TextLink } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { SignInButton } from '~/shared/credentials/SignInButton';
import { useKameleoonFlag } from '~/shared/feature-flags/use-kameleoon-flag';
import { useLastingErrorMessage } from '~/shared/messages/use-lasting-error-message';
import { useMessage } from '~/shared/messages/use-message';
import { onboardingImages } from '~/shared/onboarding/onboarding-images';
import '~/translations/en/create-account';
import { t } from '~/translations/i18n';
import { getUserCountryRegion } from '~/translations/locale';
import { TaggedText } from '~/translations/TaggedText';
import { isNotProdBuild } from '~/utils/build-info';
import { FreemiumOnboardingScreens, useAppNavigation } from '~/utils/navigation';

import { createCreateAccountTappedEvent } from '../onboarding-events';
import { PageTitle } from '../page-templates/PageTitle';
import { useDiscardProgress } from '../use-discard-progress';
import { openYourName, isSigningUp } from './open-your-name';
import { signUpWithGoogle } from './sign-up-with-google';
import { showExistingAccount } from './show-existing-account';

const useEnableFreemiumEmailSignup = () =>
  useKameleoonFlag('freemium_email_signup', 'disabled') === 'enabled';

const trackTap = (tapLocation: 'google' | 'email' | 'log_in') =>
  freemiumAnalyticsService.track(createCreateAccountTappedEvent({ tapLocation }));

/** Offers newcomers an account, so that they keep their progress. */
export function CreateAccountScreen() {
  const navigation = useAppNavigation();
  const isEmailEnabled = useEnableFreemiumEmailSignup() || isNotProdBuild();
  const { removeMessage } = useMessage();
  const showError = useLastingErrorMessage();
  const discardProgress = useDiscardProgress();
  useTrackFreemiumAppScreenView(FreemiumOnboardingScreens.CreateAccount);

  const continueWithGoogle = async () => {
    trackTap('google');
    removeMessage();
    const account = await signUpWithGoogle((error) => {
      if (isSigningUp()) showError(error.message);
    });
    if (account) openYourName({ firstName: account.name });
    else if (isSigningUp() && (await showExistingAccount())) openYourName();
  };
  const continueWithEmail = () => {
    trackTap('email');
    removeMessage();
    navigation.navigate(FreemiumOnboardingScreens.EmailSignup);
  };
  const logIn = () => {
    trackTap('log_in');
    discardProgress();
  };

  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyFooter={
        <DSText typography="p3Regular" textAlign="center">
          <TaggedText
            text="create-account-screen.text-6"
            elements={{ highlight: <TextLink typography="p3Regular" onPress={logIn} /> }}
          />
        </DSText>
      }
    >
      <View style={styles.body}>
        <DSImage source={onboardingImages.appIntro4} resizeMode="contain" style={styles.picture} />
        <PageTitle typography="nantesH4Light" textAlign="center">
          {t('create-account-screen.text-4')}
        </PageTitle>
        <DSText typography="p2Light" textAlign="center" style={styles.reason}>
          {t('create-account-screen.text-4-subtext')}
        </DSText>
        <SignInButton
          iconName="GoogleLogo"
          text={t('create-account-screen.google-cta')}
          onPress={continueWithGoogle}
        />
        {isEmailEnabled ? (
          <SignInButton
            iconName="Email"
            text={t('create-account-screen.email-cta')}
            onPress={continueWithEmail}
          />
        ) : null}
        {getUserCountryRegion() === 'US' ? (
          <DSText typography="p4Light" color="textSecondary" textAlign="center">
            {t('create-account-screen.marketing-opt-in')}
          </DSText>
        ) : null}
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  body: {
    alignItems: 'center',
    alignSelf: 'center',
    flex: 1,
    gap: DSGrid[8],
    justifyContent: 'center',
    maxWidth: 360,
    paddingVertical: DSGrid[40],
    width: '100%',
  },
  picture: { aspectRatio: 1, width: '35%' },
  reason: { marginBottom: DSGrid[24] },
});
