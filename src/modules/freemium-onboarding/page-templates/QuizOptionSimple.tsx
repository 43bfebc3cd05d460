import { DSGrid, DSIcon, DSSpacer, DSText } from 'design-system';
import type { IconName } from 'design-system/blocks/icon/DSIcon';
import { StyleSheet } from 'react-native';

import { hideAccessibilityElement } from '~/platform/screen-reader/hide-accessibility-element';

import { SelectableRow } from './SelectableRow';

interface Props {
  title: string;
  icon?: IconName;
  emoji?: string;
  subtext?: string;
  isSelected: boolean;
  onPress: () => void;
}

/** An answer that the member can select. */
export function QuizOptionSimple({ title, icon, emoji, subtext, isSelected, onPress }: Props) {
  const color = isSelected ? 'textInverse' : 'textPrimary';
  return (
    <SelectableRow
      accessibilityHint={`Tap to select option: ${title}`}
      isSelected={isSelected}
      onPress={onPress}
      style={styles.row}
    >
      {icon ? <DSIcon name={icon} size="l" color={color} /> : null}
      {emoji ? (
        <DSText typography="p2Regular" {...hideAccessibilityElement}>
          {emoji}
        </DSText>
      ) : null}
      {icon || emoji ? <DSSpacer size={DSGrid[16]} orientation="row" /> : null}
      <DSText typography="p2Regular" color={color} style={styles.title}>
        {title}
      </DSText>
      {subtext ? (
        <DSText typography="p3Light" color={color}>
          {subtext}
        </DSText>
      ) : null}
    </SelectableRow>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 60, padding: DSGrid[20] },
  title: { flex: 1 },
});
