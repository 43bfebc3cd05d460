import { DSBorderRadius, DSColors, DSGrid, DSHorizontalScaleChart, DSIcon, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { FoodFactType, type FoodFact } from '~/domain/meal/food-facts';
import { FreemiumListItem } from '~/shared/freemium-list/FreemiumListItem';
import '~/translations/en/food-details';
import { t } from '~/translations/i18n';

import { getFactContent } from '~/shared/food/facts/fact-content';

const { GutBooster, GutPenalty, ProcessingLevel } = FoodFactType;
const HIDDEN_FACTS: readonly FoodFactType[] = [GutBooster, GutPenalty, ProcessingLevel];

/**
 * Lists facts about the contents of a food, such as fibre or sugar. Each row expands to show an explanation.
 */
export function FoodFactsList({ foodFacts }: { foodFacts: readonly FoodFact[] }) {
  const facts = foodFacts.flatMap((fact) => {
    const content = HIDDEN_FACTS.includes(fact.type) ? undefined : getFactContent(fact);
    return content ? [content] : [];
  });
  return (
    <View style={styles.list}>
      <DSText typography="p1Regular" accessibilityRole="header">
        {t('freemium-food-details-screen.facts-title')}
      </DSText>
      <View style={styles.rows}>
        {facts.map(({ title, subtitle, body, icon, badgeColor, scale }, index) => (
          <FreemiumListItem
            key={title}
            isFirst={index === 0}
            isLast={index === facts.length - 1}
            left={<DSIcon name={icon} size="xxl" />}
            middle={
              <View style={styles.texts}>
                <DSText typography="p2Regular">{title}</DSText>
                <DSText typography="p3Light">{subtitle}</DSText>
              </View>
            }
            right={<View style={[styles.badge, { backgroundColor: DSColors[badgeColor] }]} />}
          >
            <View style={styles.details}>
              {scale ? <DSHorizontalScaleChart {...scale} /> : null}
              <DSText typography="p3Light" isMarkdownEnabled>
                {body}
              </DSText>
            </View>
          </FreemiumListItem>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { borderRadius: DSBorderRadius.full, height: DSGrid[12], width: DSGrid[12] },
  details: { gap: DSGrid[16], paddingBottom: DSGrid[16], paddingHorizontal: DSGrid[16] },
  list: { gap: DSGrid[16] },
  rows: { gap: DSGrid[2] },
  texts: { flex: 1 },
});
