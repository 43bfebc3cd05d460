import { DSBorderRadius, DSColors, DSGrid, DSIcon } from 'design-system';
import { DebouncedPressable } from 'design-system/base/DebouncedPressable';
import { OPENS_ONCE_IN_MS } from 'design-system/base/use-first-press';
import { GenericListItem } from 'design-system/blocks/lists/GenericListItem';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { getDescriptor } from '~/domain/texts/descriptor';

interface Props {
  picture: ReactNode;
  /** Small icon at the bottom right of the picture. */
  badge?: 'done' | 'opens';
  title: string;
  descriptors?: string[];
  right?: ReactNode;
  isTopAligned?: boolean;
  onPress?: () => void;
  children?: ReactNode;
}

/** The layout that all rows of the timeline share. */
export function TimelineRow({
  picture,
  badge,
  title,
  descriptors = [],
  right,
  isTopAligned,
  onPress,
  children,
}: Props) {
  const row = (
    <GenericListItem
      containerStyle={[styles.row, isTopAligned && styles.top]}
      imageView={picture}
      showImageAccessoryView={badge !== undefined}
      imageAccessoryViewAlignment="flex-end"
      imageAccessoryView={
        <View style={[styles.badge, badge === 'opens' && styles.upwards]}>
          <DSIcon name={badge === 'done' ? 'Tick' : 'BigArrowRight'} size="xs" />
        </View>
      }
      showPrimaryLabel={title !== ''}
      primaryLabel={title}
      secondaryLabel={getDescriptor(descriptors)}
      secondaryLabelColor="textTertiary"
      rightView={right}
    >
      {children}
    </GenericListItem>
  );
  if (!onPress) return row;
  return (
    <DebouncedPressable debounceTime={OPENS_ONCE_IN_MS} accessibilityRole="button" onPress={onPress}>
      {row}
    </DebouncedPressable>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: DSGrid[16], paddingVertical: DSGrid[12] },
  top: { alignItems: 'flex-start' },
  badge: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius.full,
    height: DSGrid[20],
    justifyContent: 'center',
    width: DSGrid[20],
  },
  upwards: { transform: [{ rotate: '-45deg' }] },
});
