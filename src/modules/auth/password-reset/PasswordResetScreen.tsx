import { DSButton, DSGrid, DSScreen, DSText, DSTopNavigation } from 'design-system';
import { Controller, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { EmailInput } from '~/shared/credentials/EmailInput';
import { toInputProps } from '~/shared/credentials/input-props';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { useLastingErrorMessage } from '~/shared/messages/use-lasting-error-message';
import '~/translations/en/auth';
import '~/translations/en/password-reset';
import { t } from '~/translations/i18n';
import { isEmailAddress } from '~/utils/email-address';
import { useAppNavigation } from '~/utils/navigation';

import { getPasswordResetError } from './reset-errors';

/** Sends the member an email with a link. They choose the new password on a web page, not in the app. */
export function PasswordResetScreen() {
  const navigation = useAppNavigation();
  const { sendPasswordResetEmail } = useFirebaseAuthContext();
  const showError = useLastingErrorMessage();
  const { control, handleSubmit, formState } = useForm({ defaultValues: { email: '' }, mode: 'all' });

  // Read all three in every render: `react-hook-form` only updates the values that were read.
  const { isValid, isDirty, isSubmitting } = formState;
  const submit = handleSubmit(async ({ email }) => {
    analyticsService.track({ type: 'password_reset_submit_button_pressed' });
    try {
      await sendPasswordResetEmail(email);
      navigation.push('PasswordResetConfirmation', { email });
    } catch (error) {
      showError(getPasswordResetError(error));
    }
  });

  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={<DSTopNavigation colorVariant="transparent" back={navigation.goBack} />}
      stickyFooter={
        <DSButton
          variant="primary"
          size="xl"
          text={t('password-reset.reset')}
          testID="submit-button"
          isDisabled={!isValid || !isDirty || isSubmitting}
          onPress={submit}
        />
      }
    >
      <View style={styles.body}>
        <DSText typography="nantesH3Light" textAlign="center" accessibilityRole="header">
          {t('password-reset.title')}
        </DSText>
        <DSText typography="p2Light" color="textSecondary" textAlign="center">
          {t('password-reset.description')}
        </DSText>
        <Controller
          control={control}
          name="email"
          rules={{
            validate: (email) => isEmailAddress(email) || t('password-reset.error-codes.invalid-email'),
          }}
          render={(controlled) => (
            <EmailInput
              {...toInputProps(controlled)}
              placeholder={t('password-reset.email')}
              accessibilityLabel={t('login.email-accessibility-label')}
              testID="reset-email-input"
              returnKeyType="go"
              onSubmitEditing={() => void submit()}
            />
          )}
        />
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({ body: { flex: 1, gap: DSGrid[16], justifyContent: 'center' } });
