import { StyleSheet, View } from 'react-native';

import { ButtonRow } from '../buttons/ButtonRow';
import type { DSButtonProps } from '../buttons/DSButton';
import { DSRow } from '../../base/DSRow';
import { DSFoodScore } from '../scores/DSFoodScore';
import { DSText } from '../text/DSText';
import { DSColors, type ColorRole } from '../tokens/colors';
import { DSGrid, DSScreenColumn } from '../tokens/spacing';
import { DSTypography } from '../tokens/typography';
import { OptionalTouchable } from '../utils/OptionalTouchable';
import { touchSlopOf } from '../../base/touch-slop';
import { notEmpty } from '../utils/not-empty';
import { PageArrow } from './PageArrow';

export interface DSBottomActionsProps {
  shouldShowLeftArrow?: boolean;
  shouldShowRightArrow?: boolean;
  leftArrowOnPress?: () => void;
  rightArrowOnPress?: () => void;
  /** At most two. */
  buttons?: DSButtonProps[];
  /** Id of the page that `buttons` belong to. When it changes, new button components are mounted. */
  pageId?: string | number;
  /** Only used if there are no buttons, like `score` and `onPress`. */
  text?: string;
  score?: number;
  onPress?: () => void;
  backgroundColor?: ColorRole;
  /** True if the background behind the bar is dark. */
  isOnDark?: boolean;
}

/** The bar at the foot of a story page or of a flow. */
export function DSBottomActions({
  shouldShowLeftArrow = false,
  shouldShowRightArrow = false,
  leftArrowOnPress,
  rightArrowOnPress,
  buttons = [],
  pageId,
  text,
  score,
  onPress,
  backgroundColor,
  isOnDark = false,
}: DSBottomActionsProps) {
  const color = isOnDark ? 'textInverse' : 'textPrimary';
  // If there is only one arrow, an empty space on the other side keeps the content in the middle.
  const arrowPlace = (shouldShowLeftArrow || shouldShowRightArrow) && styles.arrowPlace;
  return (
    <DSRow style={[styles.bar, { backgroundColor: backgroundColor && DSColors[backgroundColor] }]}>
      <View style={arrowPlace}>
        <PageArrow
          direction="previous"
          isShown={shouldShowLeftArrow}
          color={color}
          onPress={leftArrowOnPress}
        />
      </View>
      <View style={styles.content}>
        {buttons.length > 0 ? (
          <ButtonRow key={pageId} buttons={buttons.slice(0, 2)} gap={DSGrid[12]} />
        ) : null}
        {buttons.length === 0 && text ? (
          <OptionalTouchable
            hitSlop={touchSlopOf(DSTypography.p2Light.lineHeight + 2 * DSGrid[4])}
            onPress={onPress}
            style={styles.line}
          >
            <DSText typography="p2Light" color={color} numberOfLines={1} style={styles.text}>
              {text}
            </DSText>
            {notEmpty(score) ? (
              <DSFoodScore
                score={score}
                hasBackground={isOnDark}
                accessibilityLabel={`Food score ${score}`}
              />
            ) : null}
          </OptionalTouchable>
        ) : null}
      </View>
      <View style={arrowPlace}>
        <PageArrow
          direction="next"
          isShown={shouldShowRightArrow}
          color={color}
          onPress={rightArrowOnPress}
        />
      </View>
    </DSRow>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    justifyContent: 'center',
    maxWidth: DSScreenColumn.maxWidth,
    minHeight: DSGrid[56],
    paddingHorizontal: DSGrid[16],
    pointerEvents: 'box-none',
    width: '100%',
  },
  arrowPlace: { width: DSGrid[32] },
  // Touches between the controls go through to the page below.
  content: { flex: 1, paddingHorizontal: DSGrid[8], pointerEvents: 'box-none' },
  line: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: DSGrid[8],
    justifyContent: 'center',
    paddingVertical: DSGrid[4],
  },
  text: { flexShrink: 1 },
});
