import { DSHeader } from 'design-system';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useCheckForAppUpdates } from '~/shared/app-updates/use-check-for-app-updates';
import { useFetchUpdate } from '~/shared/app-updates/use-fetch-update';
import '~/translations/en/user-settings';
import { t } from '~/translations/i18n';
import { ManifestRevisionId } from '~/utils/build-info';

const updates = {
  native: {
    header: 'drawer.version-update.native-update-available',
    option: 'native_update',
    updateType: 'native',
  },
  ota: { header: 'drawer.version-update.ota-update-available', option: 'ota_update', updateType: 'OTA' },
} as const;

/** Shows the version of the app, and lets members install a newer one. */
export function VersionItem() {
  const available = useCheckForAppUpdates();
  const fetchUpdate = useFetchUpdate();
  if (!available) return <DSHeader isLoading header={t('drawer.version-update.check-for-updates')} />;

  const version = t('drawer.version-update.current-version', { version: ManifestRevisionId });
  if (available === 'none')
    return (
      <DSHeader iconName="Tick" header={t('drawer.version-update.app-up-to-date')} subheader={version} />
    );

  const { header, option, updateType } = updates[available];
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
        void fetchUpdate(updateType);
      }}
    />
  );
}
