import picture from 'assets/images/freemium-onboarding/notification-android.png';
import {
  DSButton,
  DSGrid,
  DSLinkButton,
  DSScreen,
  DSScreenColumn,
  DSStoryInformationPage,
} from 'design-system';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { getNotificationPermission } from '~/platform/notifications';
import { registerForPushNotificationsAsync } from '~/platform/notifications/permission';
import { useNavigateToLoggedInScreen } from '~/shared/member/use-navigate-to-logged-in-screen';
import '~/translations/en/kit-onboarding';
import { t } from '~/translations/i18n';

/**
 * Asks the member to allow notifications. Shown after signing in, if the phone needs a permission that the
 * member hasn't given yet.
 */
export function CheckNotificationsScreen() {
  const { navigateToLoggedInScreen } = useNavigateToLoggedInScreen();
  const decline = async () => {
    const { status } = await getNotificationPermission();
    analyticsService.track({ type: 'notifications_declined', status });
    await navigateToLoggedInScreen();
  };
  const accept = async () => {
    const status = await registerForPushNotificationsAsync();
    analyticsService.track({ type: 'notifications_accepted', status });
    await navigateToLoggedInScreen();
  };
  return (
    <DSScreen backgroundColor="surfaceSecondary" scrollDisabled horizontalPadding={false}>
      <View style={styles.column}>
        <DSStoryInformationPage
          image={picture}
          imageStyle={styles.picture}
          style={styles.content}
          title={t('check-notifications.title')}
          body={t('check-notifications.body')}
          bottomView={
            <View style={styles.answers}>
              <DSLinkButton size="l" text={t('check-notifications.decline')} onPress={decline} />
              <DSButton
                variant="primary"
                size="xl"
                maxFontSizeMultiplier={1.5}
                text={t('check-notifications.accept')}
                onPress={accept}
              />
            </View>
          }
        />
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  answers: { gap: DSGrid[16] },
  column: { ...DSScreenColumn, flex: 1 },
  content: { flexGrow: 1, justifyContent: 'center' },
  // Just high enough for the notification in the picture, so that the text below also fits on small phones.
  picture: { height: 152 },
});
