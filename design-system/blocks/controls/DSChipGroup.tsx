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
  /** A chip for each, in this order. */
  chipData: readonly Key[];
  size: DSChipProps['size'];
  unselectedColor?: DSChipProps['unselectedColor'];
  /** Selected at first; later changes come through `innerRef`. */
  initialSelection?: Key[];
  isSelectable?: boolean;
  multipleSelection?: boolean;
  /** A second press clears the selection, unless `multipleSelection` is given. */
  shouldAllowDeselection?: boolean;
  chipTitle?: (key: Key) => string;
  chipLeftIconName?: (key: Key) => IconName | undefined;
  chipRightIconName?: (key: Key) => IconName | undefined;
  onChipSelectionChange?: (keys: Key[]) => void;
  chipAlignment?: FlexStyle['justifyContent'];
  /** In one row that scrolls. */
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
  // The scroller would cut off what the chips' touch areas have beyond their edges.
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
