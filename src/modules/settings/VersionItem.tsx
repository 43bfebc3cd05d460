import { DSHeader } from 'design-system';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { fetchNativeUpdate, fetchOtaUpdate } from '~/shared/app-updates/app-updates';
import { useCheckForAppUpdates } from '~/shared/app-updates/use-check-for-app-updates';
import '~/translations/en/user-settings';
import { t } from '~/translations/i18n';
import { ManifestRevisionId } from '~/utils/build-info';

const updates = {
  native: {
    header: 'drawer.version-update.native-update-available',
    option: 'native_update',
    fetch: fetchNativeUpdate,
  },
  ota: { header: 'drawer.version-update.ota-update-available', option: 'ota_update', fetch: fetchOtaUpdate },
} as const;

/** The version of the app, and the way to a newer one. */
export function VersionItem() {
  const available = useCheckForAppUpdates();
  if (!available) return <DSHeader isLoading header={t('drawer.version-update.check-for-updates')} />;

  const version = t('drawer.version-update.current-version', { version: ManifestRevisionId });
  if (available === 'none')
    return (
      <DSHeader iconName="Tick" header={t('drawer.version-update.app-up-to-date')} subheader={version} />
    );

  const { header, option, fetch } = updates[available];
  return (
    <DSHeader
      iconName="Swap"
      hasNotification
      header={t(header)}
      subheader={version}
      rightItemProps={{
        type: 'roundButton',
        iconName: 'ArrowRightSmallCentreAligned',
        buttonVariant: 'quaternary',
      }}
      onPress={() => {
        analyticsService.track({ type: 'user_settings_option_tapped', option });
        void fetch();
      }}
    />
  );
}
