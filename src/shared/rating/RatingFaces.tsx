import { DSColors, DSGrid, DSRow, DSText, Touchable } from 'design-system';
import { IconVector } from 'design-system/base/IconVector';
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { RatingOption } from './rating-options';

interface Props {
  ratingOptions: readonly RatingOption[];
  questionText: string;
  onPress: (value: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** A question that the member answers with one of five faces. They can change their answer. */
export function RatingFaces({ ratingOptions, questionText, onPress, style }: Props) {
  const [selected, setSelected] = useState<number>();
  return (
    <View style={style}>
      <DSText typography="p2Light" textAlign="center">
        {questionText}
      </DSText>
      <DSRow accessibilityRole="radiogroup" accessibilityLabel={questionText} style={styles.row}>
        {ratingOptions.map(({ value, title, image }) => (
          <FaceOption
            key={value}
            text={title}
            face={image}
            isSelected={value === selected}
            onPress={() => {
              setSelected(value);
              onPress(value);
            }}
          />
        ))}
      </DSRow>
    </View>
  );
}

/** Largest font scale. Larger words wouldn't fit below the faces on a small phone. */
const MAX_FONT_SCALE = 1.3;

interface FaceOptionProps {
  text: string;
  face: string;
  isSelected: boolean;
  onPress: () => void;
}

function FaceOption({ text, face, isSelected, onPress }: FaceOptionProps) {
  const diameter = isSelected ? DSGrid[56] : 38;
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={text}
      aria-checked={isSelected}
      onPress={onPress}
      style={styles.option}
    >
      <View style={styles.square}>
        <View
          style={[
            styles.head,
            {
              backgroundColor: isSelected ? DSColors.primaryBrandDefault : DSColors.surfaceTertiary,
              height: diameter,
              width: diameter,
            },
          ]}
        >
          <IconVector
            drawing={face}
            width={diameter}
            height={diameter}
            color={isSelected ? DSColors.textPrimary : DSColors.textQuaternary}
          />
        </View>
      </View>
      <DSText
        typography={isSelected ? 'p4Regular' : 'p4Light'}
        color="textQuaternary"
        textAlign="center"
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        style={isSelected && styles.selectedTitle}
      >
        {text}
      </DSText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  head: {
    alignItems: 'center',
    borderColor: DSColors.surfacePrimary,
    borderRadius: 28,
    borderWidth: 3,
    justifyContent: 'center',
  },
  option: { alignItems: 'center', flex: 1, minHeight: 96 },
  row: { marginTop: DSGrid[8] },
  selectedTitle: { marginTop: DSGrid[8] },
  square: { alignItems: 'center', height: DSGrid[72], justifyContent: 'center' },
});
