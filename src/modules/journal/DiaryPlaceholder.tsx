import { DSButton, DSGrid, DSScreen, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { ProfileReferralBanner } from '~/shared/referral/ProfileReferralBanner';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

/** Stands where the diary will be, and leads to the settings as long as there is no profile to do so. */
export function DiaryPlaceholder() {
  const navigation = useAppNavigation();
  return (
    <DSScreen backgroundColor="surfaceSecondary">
      <View style={styles.body}>
        <DSText typography="nantesH4Light" textAlign="center" accessibilityRole="header">
          {t('tab-bar.diary')}
        </DSText>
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

const styles = StyleSheet.create({ body: { flex: 1, gap: DSGrid[24], justifyContent: 'center' } });
