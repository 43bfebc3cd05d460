import { DSBorderRadius, DSColors, DSGrid, DSText, Touchable } from 'design-system';
import { StyleSheet } from 'react-native';

import type { ContentBlock } from '~/domain/test-programme/content-blocks';
import '~/translations/en/plan-progress';
import { t } from '~/translations/i18n';

export type LessonFilter = 'all' | ContentBlock;

interface Props {
  filter: LessonFilter;
  isSelected: boolean;
  isUnlocked: boolean;
  onPress: (filter: LessonFilter) => void;
}

export function LessonFilterPill({ filter, isSelected, isUnlocked, onPress }: Props) {
  const text =
    filter === 'all'
      ? t('plan-progress.past-lessons.all-filter')
      : t(`plan-progress.content-block-titles.${filter}`);
  return (
    <Touchable
      accessibilityRole="button"
      aria-selected={isSelected}
      hitSlop={DSGrid[8]}
      onPress={() => onPress(filter)}
      style={[styles.pill, isUnlocked ? isSelected && styles.selected : styles.locked]}
    >
      <DSText typography="p3Regular" color={isUnlocked ? 'textPrimary' : 'textTertiary'}>
        {text.toUpperCase()}
      </DSText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius.full,
    justifyContent: 'center',
    minHeight: 30,
    minWidth: 80,
    paddingHorizontal: DSGrid[12],
  },
  selected: { backgroundColor: '#FAC828' },
  locked: { backgroundColor: DSColors.surfaceTertiary },
});
