import { DSButton, DSGrid, DSScreen, DSTopNavigation } from 'design-system';
import { useRef } from 'react';
import { Controller, useForm } from 'react-hook-form';
import { StyleSheet, View, type TextInput } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { hideKeyboard } from '~/platform/keyboard/hide-keyboard';
import { EmailInput } from '~/shared/credentials/EmailInput';
import { toInputProps } from '~/shared/credentials/input-props';
import { PasswordInput } from '~/shared/credentials/PasswordInput';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { useLastingErrorMessage } from '~/shared/messages/use-lasting-error-message';
import { useMessage } from '~/shared/messages/use-message';
import '~/translations/en/create-account';
import { t } from '~/translations/i18n';
import { FreemiumOnboardingScreens, useAppNavigation } from '~/utils/navigation';

import { createEmailPasswordScreenTappedEvent } from '../onboarding-events';
import { PageTitle } from '../page-templates/PageTitle';
import { useTrackPageView } from '../use-track-page-view';
import { openYourName, isSigningUp } from './open-your-name';
import { getEmailSignUpError } from './email-sign-up-error';
import { initialFormValues, signUpValidationRules } from './sign-up-form';
import { showExistingAccount } from './show-existing-account';

const trackTap = (tapLocation: string, ctaTitle?: string) =>
  freemiumAnalyticsService.track(createEmailPasswordScreenTappedEvent({ tapLocation, ctaTitle }));

/** Creates an account with an email address and a password, so that newcomers keep their progress. */
export function EmailSignUpScreen() {
  const navigation = useAppNavigation();
  const { linkEmailCredential } = useFirebaseAuthContext();
  const { removeMessage } = useMessage();
  const showError = useLastingErrorMessage();
  const passwordInput = useRef<TextInput>(null);
  const { control, handleSubmit, formState, setError } = useForm({
    defaultValues: initialFormValues,
    mode: 'all',
  });
  useTrackFreemiumAppScreenView(FreemiumOnboardingScreens.EmailSignup);
  useTrackPageView('email_signup', 'create_account');

  const buttonText = t('sign-up.create-account');
  // Read all three in every render: `react-hook-form` only updates the values that were read.
  const { isValid, isDirty, isSubmitting } = formState;
  const submit = handleSubmit(async ({ email, password }) => {
    hideKeyboard();
    removeMessage();
    trackTap('primary_cta', buttonText);
    try {
      await linkEmailCredential(email, password);
      openYourName();
    } catch (cause) {
      if (!isSigningUp()) return;
      if (await showExistingAccount()) return openYourName();
      const { field, message } = getEmailSignUpError(cause);
      if (field) setError(field, { message });
      else showError(message);
    }
  });
  const goBack = () => {
    trackTap('back_button');
    navigation.goBack();
  };

  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={<DSTopNavigation colorVariant="transparent" back={goBack} />}
      stickyFooter={
        <DSButton
          variant="primary"
          size="xl"
          text={buttonText}
          isAtWork={isSubmitting}
          isDisabled={!isValid || !isDirty || isSubmitting}
          onPress={submit}
        />
      }
    >
      <View style={styles.form}>
        <PageTitle typography="nantesH3Light" style={styles.title}>
          {t('sign-up.title')}
        </PageTitle>
        <Controller
          control={control}
          name="email"
          rules={signUpValidationRules.email}
          render={(controlled) => (
            <EmailInput
              {...toInputProps(controlled)}
              placeholder={t('sign-up.email')}
              accessibilityLabel={t('sign-up.email-accessibility-label')}
              returnKeyType="next"
              submitBehavior="submit"
              onFocus={() => trackTap('email_field', buttonText)}
              onSubmitEditing={() => passwordInput.current?.focus()}
            />
          )}
        />
        <Controller
          control={control}
          name="password"
          rules={signUpValidationRules.password}
          render={(controlled) => (
            <PasswordInput
              {...toInputProps(controlled)}
              ref={passwordInput}
              placeholder={t('sign-up.password')}
              accessibilityLabel={t('sign-up.password-accessibility-label')}
              showLabel={t('sign-up.show-password-accessibility-label')}
              hideLabel={t('sign-up.hide-password-accessibility-label')}
              autoComplete="new-password"
              contextEnabled
              contextMessage={t('sign-up.password-policy')}
              onFocus={() => trackTap('password_field', buttonText)}
              onSubmitEditing={() => !isSubmitting && void submit()}
            />
          )}
        />
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  form: { gap: DSGrid[8] },
  title: { marginBottom: DSGrid[24] },
});
