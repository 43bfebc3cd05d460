import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { DSChip, type DSChipProps } from '../chips/DSChip';
import type { IconName } from '../icon/DSIcon';
import { DSRow } from '../../base/DSRow';
import { DSColors } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';

interface Segment {
  text?: string;
  /** Shown instead of the text. */
  iconName?: IconName;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

interface Props {
  elements: Segment[];
  size?: DSChipProps['size'];
  backgroundVariant?: 'white' | 'grey';
  /** Index of the segment that is selected at first. Later changes have no effect. */
  initialIndex?: number;
  testID?: string;
  onElementSelect?: (index: number) => void;
}

export function DSSegmentedSwitch({
  elements,
  size = 'M',
  backgroundVariant = 'white',
  initialIndex = 0,
  testID,
  onElementSelect,
}: Props) {
  const [selectedIndex, setSelectedIndex] = useState(initialIndex);
  const isWhite = backgroundVariant === 'white';
  return (
    <DSRow testID={testID} style={[styles.pill, isWhite ? styles.white : styles.grey]}>
      {elements.map(({ text, iconName, ...accessibilityTexts }, index) => (
        <DSChip
          key={index}
          {...accessibilityTexts}
          size={size}
          {...(iconName ? { iconName } : { text })}
          isSelected={index === selectedIndex}
          unselectedColor={isWhite ? 'surfaceSecondary' : 'surfacePrimary'}
          onPress={() => {
            setSelectedIndex(index);
            onElementSelect?.(index);
          }}
        />
      ))}
    </DSRow>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    alignSelf: 'center',
    borderRadius: DSGrid[32],
    // Segments with long texts wrap.
    flexWrap: 'wrap',
    gap: DSGrid[4],
    justifyContent: 'center',
    maxWidth: '100%',
    padding: DSGrid[4],
  },
  white: { backgroundColor: DSColors.surfacePrimary },
  grey: { backgroundColor: DSColors.surfaceSecondary },
});
