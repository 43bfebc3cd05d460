import {
  DSButton,
  DSGrid,
  DSLinkButton,
  DSScreen,
  DSText,
  DSTextInput,
  DSTopNavigation,
} from 'design-system';
import { useRef, useState } from 'react';
import { Controller, useForm } from 'react-hook-form';
import { Keyboard, StyleSheet, View, type TextInput } from 'react-native';

import { createEmailLoginScreenTappedEvent } from '~/analytics/freemium/app-events';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { useLastingErrorMessage } from '~/shared/messages/use-lasting-error-message';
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
  const [isPasswordShown, setIsPasswordShown] = useState(false);
  const { control, handleSubmit, formState } = useForm({
    defaultValues: initialFormValues,
    mode: 'all',
  });
  useTrackFreemiumAppScreenView('EmailLogin', { skip: !isFreemium });

  // The kit keeps up only the values that every render has read.
  const { isValid, isDirty, isSubmitting } = formState;
  const canSubmit = isValid && isDirty && !isSubmitting;
  const submit = handleSubmit(({ email, password }) => {
    Keyboard.dismiss();
    return logIn(email.trim(), password);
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
          isDisabled={!canSubmit}
          onPress={submit}
          onDisabledPress={() => showError(t('login.error-codes.disabled-button-toast'))}
        />
      }
    >
      <DSText typography="nantesH3Light">{t('login.email-password')}</DSText>
      <View style={styles.inputs}>
        <Controller
          control={control}
          name="email"
          rules={loginValidationRules.email}
          render={({ field, fieldState }) => (
            <DSTextInput
              value={field.value}
              onChangeText={field.onChange}
              onBlur={field.onBlur}
              iconName="Email"
              placeholder={t('login.email-id')}
              placeholderBackgroundColor="surfaceSecondary"
              accessibilityLabel={t('login.email-accessibility-label')}
              testID="email-id-input"
              keyboardType="email-address"
              autoCapitalize="none"
              autoCorrect={false}
              autoComplete="email"
              rightButtonType="clear"
              returnKeyType="next"
              submitBehavior="submit"
              onSubmitEditing={() => passwordInput.current?.focus()}
              contextEnabled
              error={fieldState.isTouched && fieldState.invalid}
              errorMessage={fieldState.isTouched ? fieldState.error?.message : undefined}
            />
          )}
        />
        <Controller
          control={control}
          name="password"
          rules={loginValidationRules.password}
          render={({ field, fieldState }) => (
            <DSTextInput
              ref={passwordInput}
              value={field.value}
              onChangeText={field.onChange}
              onBlur={field.onBlur}
              iconName="LockSquare"
              placeholder={t('login.password')}
              placeholderBackgroundColor="surfaceSecondary"
              accessibilityLabel={t('login.password-accessibility-label')}
              testID="password-input"
              secureTextEntry={!isPasswordShown}
              autoCapitalize="none"
              autoCorrect={false}
              autoComplete="current-password"
              returnKeyType="go"
              onSubmitEditing={() => void submit()}
              rightButtonType="icon"
              rightIconButton={{
                iconName: isPasswordShown ? 'Eye' : 'EyeOff',
                accessibilityLabel: t(
                  isPasswordShown
                    ? 'login.hide-password-accessibility-label'
                    : 'login.show-password-accessibility-label',
                ),
                onPress: () => setIsPasswordShown(!isPasswordShown),
              }}
              error={fieldState.isTouched && fieldState.invalid}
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
