import {
  DSBorderRadius,
  DSColors,
  DSDivider,
  DSGrid,
  DSHorizontalScaleChart,
  DSIcon,
  DSRotatableArrow,
  DSText,
  Touchable,
} from 'design-system';
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { FoodFact } from '~/domain/meal/food-facts';
import { getFactContent, type FactContent } from '~/shared/food/facts/fact-content';
import '~/translations/en/food-details';
import { t } from '~/translations/i18n';

/** Lists the good and bad properties of a food. Each one expands to an explanation. */
export function FactsSection({ foodFacts }: { foodFacts: readonly FoodFact[] }) {
  const facts = foodFacts.flatMap((fact) => getFactContent(fact) ?? []);
  return (
    <View style={styles.section}>
      <DSText typography="p1Regular" accessibilityRole="header">
        {t('food-details.fact-section.title')}
      </DSText>
      {facts.map((fact, index) => (
        <Fragment key={fact.title + fact.subtitle}>
          {index > 0 ? <DSDivider /> : null}
          <FactRow fact={fact} />
        </Fragment>
      ))}
    </View>
  );
}

function FactRow({ fact }: { fact: FactContent }) {
  const { title, subtitle, body, icon, badgeColor, scale } = fact;
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={[title, subtitle].filter(Boolean).join(', ')}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.row}
      >
        <DSIcon name={icon} size="l" />
        <View style={styles.texts}>
          <DSText typography="p2Regular">{title}</DSText>
          {subtitle ? (
            <DSText typography="p3Light" color="textSecondary">
              {subtitle}
            </DSText>
          ) : null}
        </View>
        <View style={[styles.badge, { backgroundColor: DSColors[badgeColor] }]} />
        <DSRotatableArrow variant="tertiary" size="s" isOpen={isOpen} />
      </Touchable>
      {isOpen ? (
        <View style={styles.details}>
          {scale ? <DSHorizontalScaleChart {...scale} /> : null}
          <DSText typography="p3Light" isMarkdownEnabled>
            {body}
          </DSText>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { borderRadius: DSBorderRadius.full, height: DSGrid[16], width: DSGrid[16] },
  details: { gap: DSGrid[16], padding: DSGrid[16] },
  row: { alignItems: 'center', flexDirection: 'row', gap: DSGrid[16], minHeight: DSGrid[56] },
  section: { gap: DSGrid[8] },
  texts: { flex: 1 },
});
