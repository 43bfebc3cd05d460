import { DSGrid, DSText } from 'design-system';
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Advice } from '~/services/insights/types';
import '~/translations/en/improve';
import { t } from '~/translations/i18n';

import { ADVICE_CATEGORIES, getAdviceCategory, type AdviceCategory, type ShownAdvice } from './advice-rules';
import { useShouldShowAdvice } from './use-should-show-advice';

interface Props {
  advice: readonly Advice[];
  /** `index` is the position within the section. */
  renderItem: (advice: ShownAdvice, category: AdviceCategory, index: number) => ReactNode;
}

/** Groups a week's advice by how well the member did, the best first. */
export function AdviceSections({ advice, renderItem }: Props) {
  const shown = advice.filter(useShouldShowAdvice());
  return ADVICE_CATEGORIES.map((category) => {
    const ofCategory = shown.filter((one) => getAdviceCategory(one.insight_breakdown) === category);
    return ofCategory.length > 0 ? (
      <View key={category} style={styles.section}>
        <DSText typography="p2Regular" accessibilityRole="header" maxFontSizeMultiplier={1.4}>
          {t(`improve.advice-sections.${category}`)}
        </DSText>
        {ofCategory.map((one, index) => (
          <Fragment key={one.type}>{renderItem(one, category, index)}</Fragment>
        ))}
      </View>
    ) : null;
  });
}

const styles = StyleSheet.create({ section: { gap: DSGrid[8], paddingTop: DSGrid[24] } });
