import { useRoute } from '@react-navigation/native';
import { DSButton, DSColors, DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/shared';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

/** Stands where a feature that is still to come will put its screen. */
export function PlaceholderScreen() {
  const { name } = useRoute();
  const navigation = useAppNavigation();
  return (
    <View style={styles.screen}>
      <DSText typography="nantesH4Light" textAlign="center" accessibilityRole="header">
        {name}
      </DSText>
      {navigation.canGoBack() ? (
        <View>
          <DSButton
            variant="tertiary"
            size="l"
            shouldFitContainer={false}
            text={t('design-system.back-button.accessibility-label')}
            onPress={navigation.goBack}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceSecondary,
    flex: 1,
    gap: DSGrid[24],
    justifyContent: 'center',
    padding: DSGrid[32],
  },
});
