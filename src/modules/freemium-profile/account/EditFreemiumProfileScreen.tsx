import { DSButton, DSGrid, DSScreen, DSTextInput, DSTopNavigation } from 'design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { LONGEST_NAME } from '~/domain/texts/longest-texts';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import {
  useGetMemberByUsernameQuery,
  useUpdateMemberFirstNameMutation,
} from '~/services/member-directory/endpoints';
import { Loaded } from '~/shared/lists/Loaded';
import { useMessage } from '~/shared/messages/use-message';
import '~/translations/en/freemium-profile';
import '~/translations/en/first-name';
import { t } from '~/translations/i18n';
import { FreemiumProfileScreens, useAppNavigation } from '~/utils/navigation';

import { FreemiumProfilePicture } from '../FreemiumProfilePicture';
import { createFreemiumEditProfileScreenTappedEvent } from '../profile-events';

const TOAST_MS = 2000;

const track = (...event: Parameters<typeof createFreemiumEditProfileScreenTappedEvent>) =>
  freemiumAnalyticsService.track(createFreemiumEditProfileScreenTappedEvent(...event));

/** Lets members change their first name. */
export function EditFreemiumProfileScreen() {
  const navigation = useAppNavigation();
  const { showToast } = useMessage();
  const member = useGetMemberByUsernameQuery();
  const [updateFirstName] = useUpdateMemberFirstNameMutation();
  // Missing until the member types. Until then, the field shows the saved name.
  const [typed, setTyped] = useState<string>();
  const firstName = typed ?? member.currentData?.details.name?.first_name ?? '';
  useTrackFreemiumAppScreenView(FreemiumProfileScreens.EditFreemiumProfile);

  const tell = (outcome: 'success' | 'error') =>
    showToast(t(`freemium-profile.edit.toast-${outcome}`), { dismissAfter: TOAST_MS });
  const save = async () => {
    track('primary_cta', t('freemium-profile.edit.save-profile'));
    const firstNameUpdate = { first_name: firstName, updated_by: 'freemium-edit-profile-screen' };
    const { error } = await updateFirstName({ firstNameUpdate });
    tell(error ? 'error' : 'success');
    if (!error) return navigation.goBack();
    sentryService.captureException({
      title: 'Edit profile screen error',
      message: "Issue updating the users' profile",
      cause: error,
    });
  };

  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={
        <DSTopNavigation
          colorVariant="grey"
          title={t('freemium-profile.edit.title')}
          back={navigation.goBack}
        />
      }
      stickyFooter={
        <DSButton
          variant="primary"
          size="xl"
          text={t('freemium-profile.edit.save-profile')}
          testID="signup-button"
          isDisabled={firstName === ''}
          onPress={save}
        />
      }
    >
      <View style={styles.form}>
        <View style={styles.picture}>
          <FreemiumProfilePicture size={72} />
        </View>
        <Loaded query={member}>
          {({ details }) => (
            <>
              <DSTextInput
                value={firstName}
                onChangeText={setTyped}
                placeholder={t('freemium-profile.edit.first-name-placeholder')}
                placeholderBackgroundColor="surfaceSecondary"
                accessibilityLabel={t('your-name.name-accessibility-label')}
                maxLength={LONGEST_NAME}
                autoCapitalize="sentences"
                autoComplete="given-name"
                autoCorrect={false}
                returnKeyType="go"
                rightButtonType="clear"
                onFocus={() => track('first_name')}
              />
              <DSTextInput
                iconName="Email"
                accessibilityLabel={t('freemium-profile.edit.email-label')}
                value={details.email_address ?? ''}
                editable={false}
                contextEnabled
                contextMessage={t('freemium-profile.edit.email-not-editable')}
              />
            </>
          )}
        </Loaded>
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  form: { gap: DSGrid[24], paddingTop: DSGrid[16] },
  picture: { alignItems: 'center' },
});
