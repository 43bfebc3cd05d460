import { DSColorPalette, DSGrid, DSText, Moving } from 'design-system';
import { LinearGradient } from 'design-system/blocks/utils/LinearGradient';
import { StyleSheet, View, type ViewProps } from 'react-native';

import '~/translations/en/plants-counter';
import { t } from '~/translations/i18n';

interface Props extends Pick<ViewProps, 'onLayout'> {
  /** Missing if it couldn't be loaded. */
  totalPlants?: number;
  totalPlantTarget: number;
}

/** Shows how many different plants the member ate, and the target. */
export function PlantsHero({ totalPlants, totalPlantTarget, onLayout }: Props) {
  const current = totalPlants ?? '–';
  return (
    <LinearGradient colors={GREENS} towards="171deg" style={styles.hero} onLayout={onLayout}>
      <View
        accessible
        accessibilityRole="header"
        accessibilityLabel={t('plants-counter-screen.hero.accessibility-label', {
          current,
          target: totalPlantTarget,
        })}
      >
        <DSText typography="lotaH3Regular" textAlign="center" style={styles.darkGreen}>
          {t('plants-counter-screen.hero.title')}
        </DSText>
        <Moving motion={FADE_IN} delay={100} style={styles.count}>
          <DSText
            typography="lotaD1Regular"
            color="textInverse"
            allowFontScaling={false}
            style={styles.number}
          >
            {current}
          </DSText>
          <DSText typography="lotaD1Light" allowFontScaling={false} style={[styles.number, styles.darkGreen]}>
            /{totalPlantTarget}
          </DSText>
        </Moving>
        <DSText typography="lotaH5Regular" textAlign="center" style={styles.darkGreen}>
          {t('plants-counter-screen.hero.subtitle')}
        </DSText>
      </View>
    </LinearGradient>
  );
}

const GREENS = ['#45EA95', '#00AD54'];
const FADE_IN = { opacity: [0, { to: 1, lasts: 250 }] } as const;

const styles = StyleSheet.create({
  count: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginTop: DSGrid[24] },
  darkGreen: { color: DSColorPalette.system.green[500] },
  hero: {
    borderBottomLeftRadius: DSGrid[32],
    borderBottomRightRadius: DSGrid[32],
    paddingBottom: DSGrid[80] + DSGrid[24],
    paddingHorizontal: DSGrid[16],
    paddingTop: 132,
  },
  number: { fontSize: 100, lineHeight: 110 },
});
