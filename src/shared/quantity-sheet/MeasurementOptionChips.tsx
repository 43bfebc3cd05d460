import { DSChip, DSGrid } from 'design-system';
import type { ColorRole } from 'design-system/blocks/tokens/colors';
import { useCallback, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import type { MeasurementOption } from '~/domain/meal/measurement';
import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

interface Props {
  /** If two options have the same name, only the first one is shown. */
  options: readonly MeasurementOption[];
  chosenOption: MeasurementOption;
  onChoose: (option: MeasurementOption) => void;
  unselectedColor?: ColorRole;
  /** How far the row extends beyond its parent on each side, to the edges of the sheet. */
  reach?: number;
}

/** Space for the outline of the focused chip. Without it, the row would cut the outline off. */
const FOCUS_ROOM = DSGrid[6];

/** Keeps the chosen chip in the middle of the row, as far as the row can scroll. */
function useCentredChip(chosenName: string) {
  const row = useRef<ScrollView>(null);
  const width = useRef(0);
  const places = useRef(new Map<string, { x: number; width: number }>());

  const centre = useCallback(
    (animated: boolean) => {
      const place = places.current.get(chosenName);
      if (!place || !width.current) return;
      const x = Math.max(0, place.x + place.width / 2 - width.current / 2);
      row.current?.scrollTo({ x, animated });
    },
    [chosenName],
  );

  useEffect(() => {
    const frame = requestAnimationFrame(() => centre(!prefersReducedMotion()));
    return () => cancelAnimationFrame(frame);
  }, [centre]);

  return {
    row,
    measureRow({ nativeEvent }: LayoutChangeEvent) {
      width.current = nativeEvent.layout.width;
      centre(false);
    },
    measureChip: (name: string) => (event: LayoutChangeEvent) => {
      places.current.set(name, event.nativeEvent.layout);
      if (name === chosenName) centre(false);
    },
  };
}

export function MeasurementOptionChips({
  options,
  chosenOption,
  onChoose,
  unselectedColor = 'surfaceQuinary',
  reach = FOCUS_ROOM,
}: Props) {
  const { row, measureRow, measureChip } = useCentredChip(chosenOption.displayName);
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      style={[styles.row, { marginHorizontal: -reach }]}
      contentContainerStyle={[styles.chips, { paddingHorizontal: reach }]}
      onLayout={measureRow}
    >
      {withoutSameNames(options).map((option) => {
        const isChosen = option.displayName === chosenOption.displayName;
        return (
          <View
            key={option.displayName}
            testID={isChosen ? 'selected-measurement-option-label' : undefined}
            onLayout={measureChip(option.displayName)}
          >
            <DSChip
              size="L"
              text={option.displayName}
              unselectedColor={unselectedColor}
              isSelected={isChosen}
              onPress={() => onChoose(option)}
            />
          </View>
        );
      })}
    </ScrollView>
  );
}

const withoutSameNames = (options: readonly MeasurementOption[]) =>
  options.filter(
    ({ displayName }, index) => options.findIndex((other) => other.displayName === displayName) === index,
  );

const styles = StyleSheet.create({
  chips: { gap: DSGrid[8], paddingVertical: FOCUS_ROOM },
  row: { marginVertical: -FOCUS_ROOM },
});
