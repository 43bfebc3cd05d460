import { DSBorderRadius, DSColors, DSGrid, DSRow, DSText, ToggleSwitch } from 'design-system';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { useLogout } from '~/shared/identity/use-logout';
import { setUserExperience } from '~/store/slices/app';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/freemium-profile';
import { t } from '~/translations/i18n';
import { FreemiumProfileScreens, useAppNavigation } from '~/utils/navigation';

import { createTestKitEmailScreenTappedEvent } from '../profile-events';
import { PictureScreen } from './PictureScreen';

const track = (...event: Parameters<typeof createTestKitEmailScreenTappedEvent>) =>
  freemiumAnalyticsService.track(createTestKitEmailScreenTappedEvent(...event));

/**
 * Switches to the Classic edition and logs out. There, members log in with the email address with which they
 * bought the test kit.
 */
export function TestKitEmailScreen() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { onLogout } = useLogout();
  const { isFreemiumAnonymous } = useFirebaseAuthContext();
  const [isSameEmail, setIsSameEmail] = useState(false);
  useTrackFreemiumAppScreenView(FreemiumProfileScreens.TestKitEmail);

  const change = isSameEmail ? 'disable' : 'enable';
  return (
    <PictureScreen
      picture="same-email"
      title={t('switch-to-kiv-classic-same-email-screen.title')}
      body={t(
        `switch-to-kiv-classic-same-email-screen.${isFreemiumAnonymous ? 'body-without-account' : 'body'}`,
      )}
      back={() => {
        track('back');
        navigation.goBack();
      }}
      button={{
        text: t('switch-to-kiv-classic-same-email-screen.cta'),
        isDisabled: !isSameEmail,
        onPress: () => {
          track('primary_cta');
          dispatch(setUserExperience('CLASSIC'));
          onLogout();
        },
      }}
    >
      <DSRow style={styles.card}>
        <ToggleSwitch
          isActive={isSameEmail}
          activeColor="secondaryBrandDefault"
          accessibilityLabel={t('switch-to-kiv-classic-same-email-screen.toggle-text')}
          accessibilityHint={t('switch-to-kiv-classic-same-email-screen.toggle-accessibility-hint', {
            value: t(`switch-to-kiv-classic-same-email-screen.${change}`),
          })}
          onToggle={(isActive) => {
            track('toggle');
            setIsSameEmail(isActive);
          }}
        />
        <DSText typography="p3Light" style={styles.text}>
          {t('switch-to-kiv-classic-same-email-screen.toggle-text')}
        </DSText>
      </DSRow>
    </PictureScreen>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    gap: DSGrid[12],
    padding: DSGrid[16],
  },
  text: { flex: 1 },
});
