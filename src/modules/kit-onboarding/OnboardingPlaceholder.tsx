import { useRoute } from '@react-navigation/native';
import { DSButton, DSGrid, DSScreen, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { useLogout } from '~/shared/identity/use-logout';
import '~/translations/en/shell';
import { t } from '~/translations/i18n';

/** Stands for a step of the way to the first test, from which members can only go on or log out. */
export function OnboardingPlaceholder() {
  const { name } = useRoute();
  const { onLogout } = useLogout();
  return (
    <DSScreen backgroundColor="surfaceSecondary">
      <View style={styles.body}>
        <DSText typography="nantesH4Light" textAlign="center">
          {name}
        </DSText>
        <DSButton variant="tertiary" size="l" text={t('error-boundary.log-out-button')} onPress={onLogout} />
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({ body: { flex: 1, gap: DSGrid[24], justifyContent: 'center' } });
