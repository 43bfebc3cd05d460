import { DSButton, DSGrid, DSLinkButton, DSScreen, DSText, DSTopNavigation } from 'design-system';
import { useRef } from 'react';
import { Controller, useForm } from 'react-hook-form';
import { StyleSheet, View, type TextInput } from 'react-native';

import { createEmailLoginScreenTappedEvent } from '~/analytics/freemium/app-events';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { hideKeyboard } from '~/platform/keyboard/hide-keyboard';
import { EmailInput } from '~/shared/credentials/EmailInput';
import { toInputProps } from '~/shared/credentials/input-props';
import { PasswordInput } from '~/shared/credentials/PasswordInput';
import { useLastingErrorMessage } from '~/shared/messages/use-lasting-error-message';
import '~/translations/en/auth';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { initialFormValues, loginValidationRules } from './login-form';
import { useEmailLogin } from './use-email-login';
import { useSignInEvents } from './use-sign-in-events';

export function EmailLoginScreen() {
  const navigation = useAppNavigation();
  const { isFreemium } = useSignInEvents();
  const showError = useLastingErrorMessage();
  const logIn = useEmailLogin();
  const passwordInput = useRef<TextInput>(null);
  const { control, handleSubmit, formState } = useForm({
    defaultValues: initialFormValues,
    mode: 'all',
  });
  useTrackFreemiumAppScreenView('EmailLogin', undefined, false, !isFreemium);

  // Read all three in every render: `react-hook-form` only updates the values that were read.
  const { isValid, isDirty, isSubmitting } = formState;
  const canSubmit = isValid && isDirty && !isSubmitting;
  const submit = handleSubmit(({ email, password }) => {
    hideKeyboard();
    return logIn(email, password);
  });
  const resetPassword = () => {
    if (isFreemium) freemiumAnalyticsService.track(createEmailLoginScreenTappedEvent('password_reset'));
    navigation.push('PasswordReset');
  };

  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={<DSTopNavigation colorVariant="transparent" back={navigation.goBack} />}
      stickyFooter={
        <DSButton
          variant="primary"
          size="xl"
          text={t('login.login')}
          testID="email-login-button"
          isAtWork={isSubmitting}
          isDisabled={!canSubmit}
          onPress={submit}
          onDisabledPress={() => showError(t('login.error-codes.disabled-button-toast'))}
        />
      }
    >
      <DSText typography="nantesH3Light" accessibilityRole="header">
        {t('login.email-password')}
      </DSText>
      <View style={styles.inputs}>
        <Controller
          control={control}
          name="email"
          rules={loginValidationRules.email}
          render={(controlled) => (
            <EmailInput
              {...toInputProps(controlled)}
              placeholder={t('login.email-id')}
              accessibilityLabel={t('login.email-accessibility-label')}
              testID="email-id-input"
              returnKeyType="next"
              submitBehavior="submit"
              onSubmitEditing={() => passwordInput.current?.focus()}
            />
          )}
        />
        <Controller
          control={control}
          name="password"
          rules={loginValidationRules.password}
          render={(controlled) => (
            <PasswordInput
              {...toInputProps(controlled)}
              ref={passwordInput}
              placeholder={t('login.password')}
              accessibilityLabel={t('login.password-accessibility-label')}
              showLabel={t('login.show-password-accessibility-label')}
              hideLabel={t('login.hide-password-accessibility-label')}
              testID="password-input"
              autoComplete="current-password"
              onSubmitEditing={() => !isSubmitting && void submit()}
            />
          )}
        />
        <View style={styles.forgotPassword}>
          <DSLinkButton size="m" text={t('login.forgot-password')} onPress={resetPassword} />
        </View>
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  forgotPassword: { alignItems: 'center', marginTop: DSGrid[8] },
  inputs: { gap: DSGrid[16], marginTop: DSGrid[32] },
});
