import { DSButton, DSGrid, DSImage, DSText } from 'design-system';
import { usePictureLimit } from 'design-system/blocks/media/use-picture-limit';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { settings } from '~/platform/settings';
import type { AppModalContentProps } from '~/shared/app-modal/modal-requests';
import { syncWearables } from '~/shared/health/sync-wearables';
import {
  healthIntegrationModalOpenedEvent,
  healthIntegrationRequestedEvent,
  useHealthPermissions,
} from '~/shared/health/use-health-permissions';
import type { RootState } from '~/store/root-reducer';
import {
  selectLastSeenHealthPermissionsModalDate,
  setHasSeenHealthPermissionsModal,
} from '~/store/slices/freemium-onboarding';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/recharge-score';
import { t } from '~/translations/i18n';
import { within } from '~/utils/within';

const picture = { uri: `${settings.cmsHost}/assets/10000/1739897781-wearables-intro.png` };

/** After this time, the modal closes even if the health data hasn't been sent yet. */
const LONGEST_SYNC_MS = 5000;

/** Asks members to connect the health store, so that the app can read their sleep and steps. */
export function HealthIntegrationModal({ onClose }: AppModalContentProps<'HEALTH_INTEGRATION'>) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const { status, requestPermissions } = useHealthPermissions();

  useEffect(() => {
    freemiumAnalyticsService.track(healthIntegrationModalOpenedEvent);
    if (selectLastSeenHealthPermissionsModalDate(getState())) return;
    dispatch(setHasSeenHealthPermissionsModal(new Date().toISOString()));
  }, [dispatch, getState]);

  const connect = async () => {
    freemiumAnalyticsService.track(healthIntegrationRequestedEvent);
    try {
      await requestPermissions();
      await within(LONGEST_SYNC_MS, dispatch(syncWearables()));
    } catch {
      // The daily sync will try again.
    }
    onClose();
  };

  return (
    <View style={styles.content}>
      <DSImage source={picture} resizeMode="contain" style={[styles.picture, usePictureLimit()]} />
      <DSText
        typography="nantesH4Light"
        textAlign="center"
        accessibilityRole="header"
        maxFontSizeMultiplier={1.2}
      >
        {t('health-integration-modal.title')}
      </DSText>
      <DSText typography="p2Light" textAlign="center" maxFontSizeMultiplier={1.2}>
        {t('health-integration-modal.body', { platform: t('health-integration-modal.health-connect') })}
      </DSText>
      {status ? (
        <DSButton
          variant="secondary"
          size="xl"
          iconName="Tick"
          iconPosition="left"
          text={t('health-integration-modal.primary-cta-connected')}
          onPress={onClose}
        />
      ) : (
        <DSButton
          variant="primary"
          size="xl"
          text={t('health-integration-modal.primary-cta-not-connected')}
          onPress={connect}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: DSGrid[16], paddingBottom: DSGrid[24] },
  picture: { height: 350, width: '100%' },
});
