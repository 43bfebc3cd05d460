import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type AccessibilityRole, type ImageSourcePropType } from 'react-native';

import { SpringAnimationConfig } from '../../motion/spring-animation-config';
import { DSAccordion } from '../accordion/DSAccordion';
import type { IconName } from '../icon/DSIcon';
import { DSFoodScore } from '../scores/DSFoodScore';
import type { ScoreConfidence } from '../scores/score-confidence';
import { DSGrid } from '../tokens/spacing';
import { OptionalTouchable } from '../utils/OptionalTouchable';
import { touchSlopOf } from '../../base/touch-slop';
import { Touchable } from '../../base/Touchable';
import { DSRotatableArrow } from '../visuals/DSRotatableArrow';
import { listItemLooks, type ListItemLook } from './list-item-looks';
import { ListItemImage } from './ListItemImage';
import { ListItemLoader } from './ListItemLoader';
import { ListItemTexts } from './ListItemTexts';
import { SwipeableRow, type SwipeableAction } from './SwipeableRow';

interface Props {
  title: string;
  subtitle?: string;
  /** Small text above the title. */
  label?: string;
  /** Style of the row: `food` for foods, `community` for chats, notifications and other community items. */
  look?: ListItemLook;
  /** 0 is treated as no score. */
  score?: number;
  /** Only shown if there is no score. */
  rightItem?: ReactNode;
  /** Content below the row. If set, the row has an arrow that shows and hides it. */
  children?: ReactNode;
  /** Buttons that appear when the member swipes the row to the left. */
  swipeableActions?: SwipeableAction[];
  imageUrl?: string;
  /** Overrides `imageUrl`. */
  source?: ImageSourcePropType;
  placeholderIcon?: IconName;
  scoreConfidence?: ScoreConfidence | null;
  /** Not shown if 0. */
  mealImpactScore?: number;
  isLoading?: boolean;
  onPress?: () => void;
  accessibilityRole?: AccessibilityRole;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

export function DSListItem({
  title,
  subtitle,
  label,
  look = 'food',
  score,
  rightItem,
  children,
  swipeableActions = [],
  imageUrl,
  source = imageUrl ? { uri: imageUrl } : undefined,
  placeholderIcon = 'GlassFood',
  scoreConfidence,
  mealImpactScore,
  isLoading = false,
  onPress,
  accessibilityRole,
  accessibilityLabel,
  accessibilityHint,
}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  if (isLoading) return <ListItemLoader />;

  const { gapBeforeTexts, gapBeforeRightItem } = listItemLooks[look];
  const ownRightItem = score ? null : rightItem;
  const hasMore = Boolean(ownRightItem || children);
  const row = (
    // `rightItem` may be a button itself, so it isn't part of the row's accessible button. The outer
    // touchable makes the rest of the row react to touches, too.
    <OptionalTouchable
      accessible={false}
      onPress={hasMore ? onPress : undefined}
      style={[styles.row, hasMore && styles.rowWithMore]}
    >
      <OptionalTouchable
        onPress={onPress}
        accessibilityRole={accessibilityRole}
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={accessibilityHint}
        style={[styles.main, { gap: gapBeforeTexts }, hasMore && styles.mainBesideMore]}
      >
        <ListItemImage
          source={source}
          placeholderIcon={placeholderIcon}
          scoreConfidence={scoreConfidence}
          look={look}
        />
        <View
          accessible={!onPress && Boolean(accessibilityLabel || accessibilityHint)}
          accessibilityLabel={onPress ? undefined : accessibilityLabel}
          accessibilityHint={onPress ? undefined : accessibilityHint}
          style={styles.texts}
        >
          <ListItemTexts
            label={label}
            title={title}
            subtitle={subtitle}
            mealImpactScore={mealImpactScore}
            look={look}
          />
        </View>
        {score ? (
          <DSFoodScore
            score={score}
            accessibilityLabel={`Food score:  ${score}`}
            accessibilityHint="This is the food score for this item"
          />
        ) : null}
      </OptionalTouchable>
      {ownRightItem ? <View style={{ marginLeft: gapBeforeRightItem }}>{ownRightItem}</View> : null}
      {children ? (
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={isOpen ? 'Hide content' : 'Expand content'}
          accessibilityHint={isOpen ? 'Press to hide additional content' : 'Press to show additional content'}
          aria-expanded={isOpen}
          hitSlop={touchSlopOf(DSGrid[24])}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.chevron}
        >
          <DSRotatableArrow variant="quaternary" size="s" isOpen={isOpen} />
        </Touchable>
      ) : null}
    </OptionalTouchable>
  );

  const { create, delete: remove } = SpringAnimationConfig;
  return (
    <View>
      {swipeableActions.length > 0 ? <SwipeableRow actions={swipeableActions}>{row}</SwipeableRow> : row}
      {children ? (
        <DSAccordion isExpanded={isOpen} duration={isOpen ? create.duration : remove.duration}>
          {children}
        </DSAccordion>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row' },
  rowWithMore: { paddingRight: DSGrid[16] },
  main: {
    alignItems: 'center',
    flex: 1,
    flexDirection: 'row',
    minHeight: 60,
    paddingHorizontal: DSGrid[16],
  },
  mainBesideMore: { paddingRight: 0 },
  texts: { flex: 1 },
  chevron: { marginLeft: DSGrid[4] },
});
