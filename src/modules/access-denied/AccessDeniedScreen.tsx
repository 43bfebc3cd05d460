import {
  buildTopNavigationRoundButtonItems,
  DSButton,
  DSGrid,
  DSScreen,
  DSText,
  DSTopNavigation,
} from 'design-system';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useLogout } from '~/shared/identity/use-logout';
import { useNavigateToLoggedInScreen } from '~/shared/member/use-navigate-to-logged-in-screen';
import { useMessage } from '~/shared/messages/use-message';
import { useCallWhenInView } from '~/shared/navigation/use-call-when-in-view';
import { openIntercomChat } from '~/shared/support/kiv-intercom';
import { selectAppAccessStatus } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/access-denied';
import { t } from '~/translations/i18n';

import { HeroVideoCard } from './HeroVideoCard';
import { Questions } from './Questions';
import { RejoinCards } from './RejoinCards';

const trackContact = (tap_location: 'icon' | 'cta') =>
  analyticsService.track({ type: 'renew_membership_contact_us_selected', tap_location });

/** Invites members to renew a membership that has ended. Opens the app as soon as they have access again. */
export function AccessDeniedScreen() {
  const { navigateToLoggedInScreen } = useNavigateToLoggedInScreen();
  const { onLogout } = useLogout();
  const { showToast } = useMessage();
  const mayEnter = useAppSelector(selectAppAccessStatus) === 'Allow';
  useCallWhenInView(mayEnter, () => void navigateToLoggedInScreen());

  const openChat = () => {
    trackContact('icon');
    void openIntercomChat('access_denied_screen');
  };
  const renew = () => {
    trackContact('cta');
    showToast(t('access-denied.renew-toast'), { messageType: 'TOAST-TOP' });
  };

  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={
        <DSTopNavigation
          colorVariant="transparent"
          title={t('access-denied.title')}
          rightItems={buildTopNavigationRoundButtonItems(
            [
              { iconName: 'Support', accessibilityLabel: t('access-denied.support'), onPress: openChat },
              { iconName: 'Logout', accessibilityLabel: t('access-denied.log-out'), onPress: onLogout },
            ],
            undefined,
            'quaternary',
          )}
        />
      }
      stickyFooter={
        <View style={styles.footer}>
          <DSButton variant="primary" size="xl" text={t('access-denied.renew-cta')} onPress={renew} />
        </View>
      }
    >
      <View style={styles.section}>
        <DSText typography="nantesH2Light" accessibilityRole="header">
          {t('access-denied.header')}
        </DSText>
        <DSText typography="p1Light" color="textSecondary">
          {t('access-denied.header-subtext')}
        </DSText>
        <HeroVideoCard />
      </View>
      <View style={styles.section}>
        <DSText typography="lotaH6Regular" accessibilityRole="header">
          {t('access-denied.last-a-member')}
        </DSText>
        <DSText typography="p1Light" color="textSecondary">
          {t('access-denied.what-you-get')}
        </DSText>
        <RejoinCards />
      </View>
      <View style={styles.section}>
        <DSText typography="lotaH6Regular" accessibilityRole="header">
          {t('access-denied.your-questions')}
        </DSText>
        <Questions />
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  footer: { paddingTop: DSGrid[12] },
  section: { gap: DSGrid[16], marginBottom: DSGrid[40] },
});
