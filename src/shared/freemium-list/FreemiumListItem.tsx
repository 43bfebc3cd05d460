import { DSAccordion, DSColors, DSGrid, DSRotatableArrow, DSRow, Touchable } from 'design-system';
import { useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/freemium-list';
import { t } from '~/translations/i18n';

import { FreemiumListVariant, getListItemVariantStyles, type PlaceInList } from './list-styles';
import { SwipeableRow, type SwipeableRowHandle } from './SwipeableRow';
import { watchSwipes } from './watch-swipes';

interface Props extends PlaceInList {
  variant?: FreemiumListVariant;
  left?: ReactNode;
  middle?: ReactNode;
  right?: ReactNode;
  onPress?: () => void;
  /**
   * Content that opens below the row when the member presses it. If `onPress` is set, that is called instead.
   */
  children?: ReactNode;
  onAccordionChangeCallback?: (isExpanded: boolean) => void;
  /** Buttons that a swipe to the left reveals. */
  swipeableActions?: ReactNode;
  swipeableActionsRef?: Ref<SwipeableRowHandle>;
  onSwipeableOpen?: () => void;
  /** Space between the row and the sides of the screen, in points. Only used for rows with swipe actions. */
  marginHorizontal?: number;
}

/**
 * A row of a `FreemiumList`. The row itself takes all presses: don't put buttons into `left`, `middle` or
 * `right`.
 */
export function FreemiumListItem({
  isFirst,
  isLast,
  hasFooter,
  variant = FreemiumListVariant.Default,
  left,
  middle,
  right,
  onPress,
  children,
  onAccordionChangeCallback,
  swipeableActions,
  swipeableActionsRef,
  onSwipeableOpen,
  marginHorizontal = 0,
}: Props) {
  const [isExpanded, setIsExpanded] = useState(false);
  const [swipes] = useState(watchSwipes);
  const { corners, padding } = getListItemVariantStyles(variant, { isFirst, isLast, hasFooter });

  const toggle = () => {
    setIsExpanded(!isExpanded);
    onAccordionChangeCallback?.(!isExpanded);
  };

  const press = onPress ?? (children ? toggle : undefined);
  const row = (
    <Touchable
      accessibilityRole="button"
      aria-expanded={children ? isExpanded : undefined}
      onPressIn={swipes.beginPress}
      onPress={press && (() => swipes.isPress() && press())}
      style={({ pressed }) => [styles.row, corners, padding, pressed && styles.pressed]}
    >
      <DSRow style={styles.line}>
        {left}
        {middle}
        {right}
        {children ? (
          <View
            accessible
            accessibilityLabel={t(`freemium-list.${isExpanded ? 'hide' : 'expand'}.label`)}
            accessibilityHint={t(`freemium-list.${isExpanded ? 'hide' : 'expand'}.hint`)}
          >
            <DSRotatableArrow variant="tertiary" size="s" isOpen={isExpanded} />
          </View>
        ) : null}
      </DSRow>
      {children ? (
        <DSAccordion isExpanded={isExpanded}>
          <View style={styles.hiddenContent}>{children}</View>
        </DSAccordion>
      ) : null}
    </Touchable>
  );

  if (!swipeableActions) return <View style={[styles.clip, corners]}>{row}</View>;
  return (
    <SwipeableRow
      ref={swipeableActionsRef}
      actions={swipeableActions}
      corners={corners}
      marginHorizontal={marginHorizontal}
      swipeHandlers={swipes.handlers}
      onOpen={() => swipes.isFirstOpening() && onSwipeableOpen?.()}
    >
      {row}
    </SwipeableRow>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  hiddenContent: { paddingTop: DSGrid[16] },
  line: { alignItems: 'center', gap: DSGrid[16], justifyContent: 'space-between', pointerEvents: 'none' },
  pressed: { backgroundColor: DSColors.surfaceQuinary },
  row: { backgroundColor: DSColors.surfacePrimary, paddingHorizontal: DSGrid[16] },
});
