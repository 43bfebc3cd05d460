import {
  DSBorderRadius,
  DSColors,
  DSGrid,
  DSImage,
  DSLinkButton,
  DSRow,
  DSScreen,
  DSText,
  DSTopNavigation,
} from 'design-system';
import { StyleSheet, View } from 'react-native';

import { settings } from '~/platform/settings';
import { syncWearables } from '~/shared/health/sync-wearables';
import { useHealthPermissions } from '~/shared/health/use-health-permissions';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/freemium-profile';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

const picture = { uri: `${settings.cmsHost}/assets/freemium-profile/health-connect.webp` };

/** Lets members share health data from their phone with the app. */
export function ManageConnectionsScreen() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { status: isConnected, requestPermissions } = useHealthPermissions();
  const connect = async () => {
    await requestPermissions();
    // If this fails, the daily sync tries again.
    await dispatch(syncWearables({ forceRefresh: true })).catch(() => undefined);
  };
  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={
        <DSTopNavigation
          colorVariant="grey"
          title={t('freemium-profile.connection-settings.title')}
          back={navigation.goBack}
        />
      }
    >
      <View style={styles.connection}>
        <DSRow style={styles.card}>
          <DSImage source={picture} style={styles.picture} />
          <DSText typography="p2Regular" style={styles.name}>
            {t('freemium-profile.health-connect-settings.title')}
          </DSText>
          <DSLinkButton
            size="s"
            shouldFitContainer={false}
            text={t(`freemium-profile.manage-connections.${isConnected ? 'connected' : 'connect'}`)}
            onPress={() => (isConnected ? undefined : connect())}
          />
        </DSRow>
        <DSText typography="p3Light" color="textSecondary">
          {t('freemium-profile.health-connect-settings.info')}
        </DSText>
      </View>
    </DSScreen>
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
  connection: { gap: DSGrid[12] },
  name: { flex: 1 },
  picture: { height: DSGrid[32], width: DSGrid[32] },
});
