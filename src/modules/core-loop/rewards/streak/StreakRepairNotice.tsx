import { DSBorderRadius, DSColors, DSGrid, DSIcon, DSRow, DSText, hexToRGBA } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/mindful-eating-streak';
import { t } from '~/translations/i18n';

const AMBER = '#FFB901';
const MAX_FONT_SCALE = 1.5;

export const StreakRepairNotice = () => (
  <DSRow style={styles.notice}>
    <View style={styles.badge}>
      <DSIcon name="FlashFilled" size="m" color="surfaceBrandPrimary" />
    </View>
    <View style={styles.texts}>
      <DSText typography="p4Regular" maxFontSizeMultiplier={MAX_FONT_SCALE} style={styles.title}>
        {t('mindful-eating-streak-screen.streak-repair.title')}
      </DSText>
      <DSText typography="p4Regular" maxFontSizeMultiplier={MAX_FONT_SCALE}>
        {t('mindful-eating-streak-screen.streak-repair.description')}
      </DSText>
    </View>
  </DSRow>
);

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    backgroundColor: '#FFF2B7',
    borderColor: AMBER,
    borderRadius: DSBorderRadius.full,
    borderWidth: 1,
    height: DSGrid[40],
    justifyContent: 'center',
    width: DSGrid[40],
  },
  notice: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderColor: hexToRGBA(AMBER, 0.32),
    borderRadius: DSBorderRadius[16],
    borderWidth: 2,
    gap: DSGrid[12],
    marginHorizontal: DSGrid[8],
    marginTop: DSGrid[24],
    padding: DSGrid[12],
  },
  texts: { flexShrink: 1, gap: DSGrid[2] },
  title: { color: AMBER, fontFamily: 'LotaGrotesqueAlt1-SemiBold' },
});
