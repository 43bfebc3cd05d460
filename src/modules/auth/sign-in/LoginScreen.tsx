import { DSGrid, DSScreen, DSText, DSTopNavigation, TextLink } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { SignInButton } from '~/shared/credentials/SignInButton';
import { useLastingErrorMessage } from '~/shared/messages/use-lasting-error-message';
import { useMessage } from '~/shared/messages/use-message';
import '~/translations/en/auth';
import { t } from '~/translations/i18n';
import { TaggedText } from '~/translations/TaggedText';
import { useAppNavigation } from '~/utils/navigation';

import { onPressKivLink } from '../kiv-website';
import { loginWithGoogle } from './login-with-google';
import { useSignInEvents } from './use-sign-in-events';

export function LoginScreen() {
  const navigation = useAppNavigation();
  const { isFreemium, trackTap } = useSignInEvents();
  const { removeMessage } = useMessage();
  const showError = useLastingErrorMessage();
  useTrackFreemiumAppScreenView('Login', undefined, false, !isFreemium);

  const goBack = () => {
    trackTap('back_button');
    navigation.goBack();
  };
  const continueWithGoogle = () => {
    trackTap('google');
    removeMessage();
    return loginWithGoogle((error) => {
      // Shows no error on another screen: the member may have logged in by email in the meantime.
      if (navigation.isFocused()) showError(error.message);
    }, isFreemium);
  };
  const continueWithEmail = () => {
    trackTap('email');
    navigation.push('EmailLogin');
  };
  const getStarted = () => {
    trackTap('get_started');
    navigation.replace('Launch');
  };
  const openWebsite = () => {
    trackTap('website');
    onPressKivLink();
  };

  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      overlayHeader={<DSTopNavigation colorVariant="transparent" back={goBack} />}
      enableOverlayHeaderShadow={false}
      stickyFooter={
        <DSText typography="p3Regular" textAlign="center">
          {isFreemium ? (
            <TaggedText
              text="welcome.no-account"
              elements={{ highlight: <TextLink typography="p3Regular" onPress={getStarted} /> }}
            />
          ) : (
            <TaggedText
              text="welcome.description"
              elements={{ highlight: <TextLink typography="p3Regular" onPress={openWebsite} /> }}
            />
          )}
        </DSText>
      }
    >
      <View style={styles.body}>
        <DSText typography="nantesH3Light" textAlign="center" style={styles.title} accessibilityRole="header">
          {t('welcome.log-into-account')}
        </DSText>
        <SignInButton iconName="GoogleLogo" text={t('welcome.google')} onPress={continueWithGoogle} />
        <SignInButton
          iconName="Email"
          text={t('welcome.email')}
          testID="welcome-email-btn"
          onPress={continueWithEmail}
        />
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  body: {
    alignSelf: 'center',
    flex: 1,
    gap: DSGrid[8],
    justifyContent: 'center',
    maxWidth: 360,
    width: '100%',
  },
  title: { marginBottom: DSGrid[32] },
});
