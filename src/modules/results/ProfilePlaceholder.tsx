import { DSButton, DSGrid, DSScreen, DSTopNavigation } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { ProfileReferralBanner } from '~/shared/referral/ProfileReferralBanner';
import '~/translations/en/journal';
import '~/translations/en/user-settings';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

/** Stands where the member's profile will be, and leads to the settings. */
export function ProfilePlaceholder() {
  const navigation = useAppNavigation();
  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={
        <DSTopNavigation colorVariant="grey" title={t('journal.top-bar.profile')} back={navigation.goBack} />
      }
    >
      <View style={styles.body}>
        <DSButton
          variant="tertiary"
          size="l"
          text={t('user-settings.title')}
          onPress={() => navigation.navigate('UserSettings')}
        />
        <ProfileReferralBanner />
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({ body: { gap: DSGrid[24], paddingTop: DSGrid[24] } });
