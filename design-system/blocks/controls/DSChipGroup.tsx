import { useImperativeHandle, useState, type Ref } from 'react';
import { ScrollView, StyleSheet, View, type FlexStyle, type StyleProp, type ViewStyle } from 'react-native';

import { chipStylesMapBySize, DSChip, type DSChipProps } from '../chips/DSChip';
import type { IconName } from '../icon/DSIcon';
import { DSRow } from '../../base/DSRow';
import { DSGrid } from '../tokens/spacing';
import { touchSlopOf } from '../../base/touch-slop';

export interface DSChipGroupHandle<Key extends string = string> {
  setSelection: (keys: Key[]) => void;
}

interface Props<Key extends string> {
  /** Keys of the chips, in the order in which they are shown. */
  chipData: readonly Key[];
  size: DSChipProps['size'];
  unselectedColor?: DSChipProps['unselectedColor'];
  /** Keys that are selected at first. To change the selection later, use `innerRef`. */
  initialSelection?: Key[];
  isSelectable?: boolean;
  multipleSelection?: boolean;
  /**
   * If true, a press on the selected chip deselects it. Only has an effect if `multipleSelection` is missing.
   */
  shouldAllowDeselection?: boolean;
  chipTitle?: (key: Key) => string;
  chipLeftIconName?: (key: Key) => IconName | undefined;
  chipRightIconName?: (key: Key) => IconName | undefined;
  onChipSelectionChange?: (keys: Key[]) => void;
  chipAlignment?: FlexStyle['justifyContent'];
  /** If true, the chips are in one row that scrolls. Otherwise, they wrap. */
  isHorizontal?: boolean;
  horizontalContainerStyle?: StyleProp<ViewStyle>;
  innerRef?: Ref<DSChipGroupHandle<Key>>;
}

export function DSChipGroup<Key extends string>({
  chipData,
  size,
  unselectedColor,
  initialSelection = [],
  isSelectable = true,
  multipleSelection,
  shouldAllowDeselection = false,
  chipTitle = (key) => key,
  chipLeftIconName,
  chipRightIconName,
  onChipSelectionChange,
  chipAlignment,
  isHorizontal = false,
  horizontalContainerStyle,
  innerRef,
}: Props<Key>) {
  const [selection, setSelection] = useState(initialSelection);

  const select = (keys: Key[]) => {
    setSelection(keys);
    onChipSelectionChange?.(keys);
  };
  useImperativeHandle(innerRef, () => ({ setSelection: select }));

  const press = (key: Key) => {
    const isSelected = selection.includes(key);
    if (multipleSelection) {
      select(isSelected ? selection.filter((other) => other !== key) : [...selection, key]);
    } else {
      const isCleared = isSelected && shouldAllowDeselection && multipleSelection === undefined;
      select(isCleared ? [] : [key]);
    }
  };

  const chips = chipData.map((key) => (
    <View key={key} style={!isHorizontal && styles.box}>
      <DSChip
        size={size}
        unselectedColor={unselectedColor}
        text={chipTitle(key)}
        leftIconName={chipLeftIconName?.(key)}
        rightIconName={chipRightIconName?.(key)}
        isSelected={selection.includes(key)}
        onPress={isSelectable ? () => press(key) : undefined}
      />
    </View>
  ));

  if (!isHorizontal) {
    return <DSRow style={[styles.wrapped, { justifyContent: chipAlignment }]}>{chips}</DSRow>;
  }
  // The touch areas are higher than the chips. Without this padding, the `ScrollView` would cut them off.
  const touchSlop = touchSlopOf(chipStylesMapBySize[size].size);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.scroller, { marginVertical: -touchSlop }]}
      contentContainerStyle={[
        styles.horizontal,
        { justifyContent: chipAlignment, paddingVertical: touchSlop },
        horizontalContainerStyle,
      ]}
    >
      {chips}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  wrapped: { flexWrap: 'wrap', gap: DSGrid[12], maxWidth: 343 },
  box: { maxWidth: '100%' },
  scroller: { flexGrow: 0 },
  horizontal: { flexDirection: 'row', gap: DSGrid[12] },
});
