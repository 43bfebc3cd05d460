import { DSBorderRadius, DSColors, DSGrid, DSIcon, DSRoundButton, DSText } from 'design-system';
import { OptionalTouchable } from 'design-system/blocks/utils/OptionalTouchable';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';

interface Props {
  title: string;
  body: string;
  /** The card's name in analytics. */
  insight: string;
  onPress?: () => void;
  /** If true, only the arrow opens the details, so that the content can have buttons of its own. */
  isPressableIconOnly?: boolean;
  children?: ReactNode;
}

/** A card about one aspect of the member's gut health, with a title, a verdict and details. */
export function InsightsCard({
  title,
  body,
  insight,
  onPress,
  isPressableIconOnly = false,
  children,
}: Props) {
  const press =
    onPress && !isPressableIconOnly
      ? () => {
          analyticsService.track({ type: 'retest_results_insight_card_pressed', insight });
          onPress();
        }
      : undefined;

  return (
    <View style={styles.card}>
      <OptionalTouchable onPress={press} accessibilityLabel={`${title}. ${body}`} style={styles.head}>
        <View style={styles.texts}>
          <DSText typography="p1Regular" accessibilityRole="header">
            {title}
          </DSText>
          <DSText typography="p2Light" color="textSecondary">
            {body}
          </DSText>
        </View>
        {onPress && isPressableIconOnly ? (
          <DSRoundButton
            variant="quinary"
            size="m"
            iconName="ArrowRightSmallCentreAligned"
            accessibilityLabel={title}
            onPress={onPress}
            testID="insights-card-icon-button"
          />
        ) : onPress ? (
          <View testID="insights-card-pressable-indicator">
            <DSIcon name="ArrowRightSmallCentreAligned" size="s" />
          </View>
        ) : null}
      </OptionalTouchable>
      {/* Outside the button above, because screen readers skip the content of a button. */}
      <OptionalTouchable accessible={false} onPress={press} style={styles.content}>
        {children}
      </OptionalTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: DSColors.surfacePrimary, borderRadius: DSBorderRadius[12], overflow: 'hidden' },
  head: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: DSGrid[16],
    paddingTop: DSGrid[16],
  },
  texts: { flexShrink: 1, maxWidth: '90%', paddingBottom: DSGrid[16] },
  content: { paddingBottom: DSGrid[16], paddingHorizontal: DSGrid[16] },
});
