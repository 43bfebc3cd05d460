import { DSGrid, DSRow, DSText } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/improve';
import { t } from '~/translations/i18n';

import type { MeasureType } from './advice-rules';
import { AdviceImage } from './AdviceImage';

/** The picture, name and subtitle of a measure. */
export const AdviceHeader = ({ type, children }: { type: MeasureType; children?: ReactNode }) => (
  <DSRow style={styles.header}>
    <AdviceImage type={type} side={42} />
    <View style={styles.texts}>
      <DSText typography="p2Regular" maxFontSizeMultiplier={1.2}>
        {t(`improve.advice.${type}.title`)}
      </DSText>
      <DSText typography="p4Light" color="textSecondary" maxFontSizeMultiplier={1.4}>
        {t(`improve.advice.${type}.subtitle`)}
      </DSText>
    </View>
    {children}
  </DSRow>
);

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: DSGrid[12] },
  texts: { flex: 1 },
});
