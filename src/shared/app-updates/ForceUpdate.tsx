import logo from 'assets/images/splash/yellow-logo.svg';
import { DSButton, DSGrid, DSImage, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { createForceUpdateEvent } from '~/analytics/freemium/app-events';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import type { AppModalContentProps } from '~/shared/app-modal/modal-requests';
import '~/translations/en/app-updates';
import { t } from '~/translations/i18n';

import { useFetchUpdate } from './use-fetch-update';

declare module '~/shared/app-modal/modal-requests' {
  interface AppModalInputs {
    FORCE_UPDATE: { updateType: 'native' | 'OTA' };
  }
}

/** Tells the member to update an app that is too old. There is no other way to continue. */
export function ForceUpdate({ updateType }: AppModalContentProps<'FORCE_UPDATE'>) {
  const fetchUpdate = useFetchUpdate();

  const update = () => {
    analyticsService.track({
      type: 'force_update_modal_tapped',
      tap_location: 'cta',
      update_type: updateType,
    });
    freemiumAnalyticsService.track(createForceUpdateEvent(updateType));
    return fetchUpdate(updateType);
  };

  return (
    <View style={styles.content}>
      <DSImage source={logo} style={styles.logo} />
      <View style={styles.texts}>
        <DSText typography="nantesH4Light" textAlign="center" accessibilityRole="header">
          {t('force-ota-update-modal.title')}
        </DSText>
        <DSText typography="p2Regular" textAlign="center">
          {t('force-ota-update-modal.body')}
        </DSText>
      </View>
      <DSButton variant="primary" size="xl" text={t('force-ota-update-modal.cta')} onPress={update} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', flex: 1, justifyContent: 'space-between', paddingBottom: DSGrid[24] },
  logo: { height: 24, width: 68 },
  texts: { gap: DSGrid[16] },
});
