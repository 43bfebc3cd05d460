import { DSBorderRadius, DSColorPalette, DSGrid, DSImage, DSRow, DSText } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { settings } from '~/platform/settings';
import '~/translations/en/improve';
import { t } from '~/translations/i18n';

import type { SupportedAdviceType } from './advice-rules';

const { cream, lime, pink, purple } = DSColorPalette.decorative;

const pictures: Record<SupportedAdviceType, { file: string; backgroundColor: string }> = {
  PLANT: { file: '1684511774-advice_plants.png', backgroundColor: purple[400] },
  UPF: { file: '1686645515-advice_upf.png', backgroundColor: cream[400] },
  FIBRE: { file: '1684511836-advice_fibre.png', backgroundColor: lime[300] },
  PROTEIN: { file: '1688560076-protein_widget.png', backgroundColor: cream[400] },
  LOWER_QUALITY_FAT: { file: '1695293068-advice-lower-quality-fats.png', backgroundColor: pink[200] },
  EATING_WINDOW: { file: '1699631833-advice-eating-window.png', backgroundColor: cream[400] },
};

/** Names what is measured. */
export function AdviceHeader({ type, children }: { type: SupportedAdviceType; children?: ReactNode }) {
  const { file, backgroundColor } = pictures[type];
  return (
    <DSRow style={styles.header}>
      <DSImage
        source={{ uri: `${settings.cmsHost}/assets/10000/${file}` }}
        style={[styles.picture, { backgroundColor }]}
      />
      <View style={styles.texts}>
        <DSText typography="p2Regular">{t(`improve.advice.${type}.title`)}</DSText>
        <DSText typography="p4Light" color="textSecondary">
          {t(`improve.advice.${type}.subtitle`)}
        </DSText>
      </View>
      {children}
    </DSRow>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: DSGrid[12] },
  picture: { borderRadius: DSBorderRadius[8], height: 42, width: 42 },
  texts: { flex: 1 },
});
