import {
  DSBorderRadius,
  DSButton,
  DSColors,
  DSGrid,
  DSScreen,
  DSText,
  DSTextInput,
  DSTopNavigation,
} from 'design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { showAlert } from '~/platform/dialogs';
import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { isUnauthorised, sendTwiceIfLost } from '~/services/base/fetch-error';
import { useDeleteUserAccountMutation } from '~/services/identity-backend/endpoints';
import { memberDirectoryEndpoints, useGetMemberByUsernameQuery } from '~/services/member-directory/endpoints';
import { useLogout } from '~/shared/identity/use-logout';
import { useLastingErrorMessage } from '~/shared/messages/use-lasting-error-message';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/freemium-profile';
import { t } from '~/translations/i18n';
import { getUserCountryRegion } from '~/translations/locale';
import { FreemiumProfileScreens, useAppNavigation } from '~/utils/navigation';

import { createFreemiumDeleteAccountSubmittedEvent } from '../profile-events';

const CONFIRMATION = 'delete';

/** Deletes the member's account. First, the member has to type "delete" and confirm it in a dialog. */
export function DeleteAccountScreen() {
  const navigation = useAppNavigation();
  const showError = useLastingErrorMessage();
  const deleteAccount = useDeleteAccount();
  const [text, setText] = useState('');
  const [isDeleting, setIsDeleting] = useState(false);
  const isConfirmed = text === CONFIRMATION;
  useTrackFreemiumAppScreenView(FreemiumProfileScreens.DeleteAccount);

  const confirmDeletion = async () => {
    setIsDeleting(true);
    await deleteAccount();
    setIsDeleting(false);
  };
  const submit = () => {
    if (!isConfirmed || isDeleting) return;
    showAlert({
      title: t('freemium-profile.delete-account.final-warning.title'),
      message: t('freemium-profile.delete-account.final-warning.message'),
      buttons: [
        { text: t('freemium-profile.delete-account.final-warning.cancel') },
        {
          text: t('freemium-profile.delete-account.final-warning.confirm'),
          isDestructive: true,
          onPress: () => void confirmDeletion(),
        },
      ],
    });
  };

  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={
        <DSTopNavigation
          colorVariant="grey"
          title={t('freemium-profile.delete-account.title')}
          back={navigation.goBack}
        />
      }
      stickyFooter={
        <DSButton
          variant="primary"
          size="xl"
          text={t(`freemium-profile.delete-account.${isDeleting ? 'under-way' : 'delete-button'}`)}
          testID="delete-account-button"
          isDisabled={!isConfirmed || isDeleting}
          onPress={submit}
          onDisabledPress={() => {
            if (!isDeleting) showError(t('freemium-profile.delete-account.confirmation-error'));
          }}
        />
      }
    >
      <View style={styles.card}>
        <DSText typography="p1Regular" accessibilityRole="header">
          {t('freemium-profile.delete-account.what-you-need-to-know')}
        </DSText>
        <DSText typography="p2Light">{t('freemium-profile.delete-account.lose-access-intro')}</DSText>
        {(['logged-meals', 'food-history', 'progress'] as const).map((loss) => (
          <DSText key={loss} typography="p2Light">
            • {t(`freemium-profile.delete-account.${loss}`)}
          </DSText>
        ))}
        <DSText typography="p2Light" isMarkdownEnabled>
          {t('freemium-profile.delete-account.confirm-deletion')}
        </DSText>
        <DSTextInput
          value={text}
          onChangeText={setText}
          placeholder={t('freemium-profile.delete-account.placeholder')}
          error
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="done"
          rightButtonType="clear"
          onSubmitEditing={submit}
        />
      </View>
    </DSScreen>
  );
}

/**
 * Returns a function that deletes the account and then logs out. If that fails, it shows an error message.
 */
function useDeleteAccount() {
  const dispatch = useAppDispatch();
  const { data } = useGetMemberByUsernameQuery();
  const [requestDeletion] = useDeleteUserAccountMutation();
  const { onLogout } = useLogout();
  const showError = useLastingErrorMessage();

  const fail = (title: string, cause: unknown) => {
    sentryService.captureException({ title, cause });
    showError(t('freemium-profile.delete-account.error-codes.general'));
  };
  return async () => {
    const { getMemberByUsername } = memberDirectoryEndpoints.endpoints;
    const member =
      data ?? (await dispatchQuery(dispatch, getMemberByUsername.initiate()).catch(() => undefined));
    const email = member?.details.email_address;
    if (!email) {
      const cause = new Error(t('freemium-profile.delete-account.error-codes.general'));
      return fail('Unable to disable account as email is not found', cause);
    }
    freemiumAnalyticsService.track(createFreemiumDeleteAccountSubmittedEvent());
    const accountDeletionRequestDto = { email, country_code: getUserCountryRegion(), is_test: false };
    const request = () => requestDeletion({ accountDeletionRequestDto }).unwrap();
    try {
      // If the first response was lost, the account may already be deleted. Then the second request is
      // unauthorised.
      await sendTwiceIfLost(request, isUnauthorised);
      onLogout();
    } catch (cause) {
      fail('Unable to disable account', cause);
    }
  };
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    gap: DSGrid[16],
    padding: DSGrid[16],
  },
});
