import gutHealthFactors from 'assets/images/results-playback/gut-health-factors.png';
import { DSBorderRadius, DSCardHeader, DSColors, DSGrid, DSImage, Touchable } from 'design-system';
import { StyleSheet } from 'react-native';

import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

/** Opens the story about the factors behind the member's gut health. */
export function StaticFactorsCard() {
  const navigation = useAppNavigation();
  const title = t('results-playback.gh-playback.static-factors-card.card-title');
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={title}
      onPress={() => navigation.navigate('YourGutHealthPlayback')}
      style={styles.card}
    >
      <DSCardHeader
        title={title}
        body={t('results-playback.gh-playback.static-factors-card.card-body')}
        pressableIcon1={{ iconName: 'ArrowRightSmallCentreAligned' }}
      />
      <DSImage source={gutHealthFactors} style={styles.picture} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    gap: DSGrid[16],
    padding: DSGrid[16],
  },
  picture: { height: 40, width: 126 },
});
