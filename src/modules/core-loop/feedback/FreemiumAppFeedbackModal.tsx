import jivFullBodyWave from 'assets/images/freemium-onboarding/jiv-full-body-wave.png';
import { DSButton, DSGrid, DSText } from 'design-system';
import { Image, StyleSheet, View } from 'react-native';

import type { AppModalContentProps } from '~/shared/app-modal/modal-requests';
import '~/translations/en/freemium-feedback';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

declare module '~/shared/app-modal/modal-requests' {
  interface AppModalInputs {
    FREEMIUM_APP_FEEDBACK: {
      /** Days since the member started to use the app. */
      day: 3 | 7;
      typeformUrl: string;
    };
  }
}

export function FreemiumAppFeedbackModal({
  day,
  typeformUrl,
  onClose,
}: AppModalContentProps<'FREEMIUM_APP_FEEDBACK'>) {
  const navigation = useAppNavigation();
  const openForm = () => {
    navigation.navigate('FeedbackForm', { typeformUrl });
    onClose();
  };
  return (
    <View style={styles.column}>
      <Image source={jivFullBodyWave} resizeMode="contain" style={styles.image} />
      <DSText typography="lotaH6Regular" accessibilityRole="header">
        {t(`freemium-feedback-modal.day-${day}.title`)}
      </DSText>
      <DSText typography="p2Regular" color="textTertiary" style={styles.description}>
        {t(`freemium-feedback-modal.day-${day}.description`)}
      </DSText>
      <DSButton
        size="xl"
        variant="secondary"
        text={t(`freemium-feedback-modal.day-${day}.cta`)}
        onPress={openForm}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { padding: DSGrid[16], paddingBottom: DSGrid[24] },
  image: { alignSelf: 'center', height: 228, marginBottom: DSGrid[24], width: 228 },
  description: { marginBottom: DSGrid[32], marginTop: DSGrid[12] },
});
