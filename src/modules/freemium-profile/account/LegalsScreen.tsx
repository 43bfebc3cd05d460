import { DSScreen, DSTopNavigation } from 'design-system';

import { openUrlInAppBrowser } from '~/shared/browser/open-url';
import '~/translations/en/freemium-profile';
import { t } from '~/translations/i18n';
import { ExternalUrls } from '~/utils/external-urls';
import { useAppNavigation } from '~/utils/navigation';

import { SettingsSection } from '../SettingsSection';

const link = (text: string, address: string) => ({
  text,
  isLink: true,
  onPress: () => void openUrlInAppBrowser(address),
});

export function LegalsScreen() {
  const navigation = useAppNavigation();
  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={
        <DSTopNavigation
          colorVariant="grey"
          title={t('freemium-profile.legals.title')}
          back={navigation.goBack}
        />
      }
    >
      <SettingsSection
        settings={[
          link(t('freemium-profile.legals.privacy'), ExternalUrls.PrivacyPolicy),
          link(t('freemium-profile.legals.terms'), ExternalUrls.FreemiumTerms),
        ]}
      />
    </DSScreen>
  );
}
