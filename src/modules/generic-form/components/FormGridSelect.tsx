import {
  DSBorderRadius,
  DSColors,
  DSGrid,
  DSIcon,
  DSImage,
  DSText,
  isDSIconName,
  Touchable,
} from 'design-system';
import { StyleSheet, View } from 'react-native';

import type { FormChoice, FormSelect } from '~/services/forms/types';

import type { FormControl } from '../answers';
import { BRISTOL_POOP_TYPE_URIS, isBristolPoopType } from './bristol-pictures';
import { useChoiceQuestion } from './choice-question';
import { QuestionFrame } from './QuestionFrame';

interface Props {
  component: FormSelect;
  viewKey: string;
  control: FormControl;
}

/** A question whose choices are cards with pictures or icons, two in a row. */
export function FormGridSelect({ component, viewKey, control }: Props) {
  const { isSelected, select, ...frame } = useChoiceQuestion(component, control);
  const hasPictures = component.type.endsWith('Image');
  return (
    <QuestionFrame viewKey={viewKey} {...frame}>
      <View style={styles.grid}>
        {component.choices.map((choice) => {
          const isChosen = isSelected(choice);
          return (
            <Touchable
              key={choice.choiceId}
              accessibilityRole="button"
              accessibilityLabel={choice.text}
              aria-selected={isChosen}
              onPress={() => select(choice)}
              style={({ pressed }) => [
                styles.place,
                styles.card,
                hasPictures ? styles.pictureCard : styles.iconCard,
                isChosen && styles.selected,
                pressed && styles.pressed,
              ]}
            >
              <ChoicePicture choice={choice} hasPicture={hasPictures} isSelected={isChosen} />
              <ChoiceText text={choice.text} isSelected={isChosen} />
            </Touchable>
          );
        })}
        {component.choices.length % 2 === 1 ? <View style={styles.place} /> : null}
      </View>
    </QuestionFrame>
  );
}

interface PictureProps {
  choice: FormChoice;
  hasPicture: boolean;
  isSelected: boolean;
}

function ChoicePicture({ choice: { iconName, remoteURL }, hasPicture, isSelected }: PictureProps) {
  if (hasPicture) return <DSImage source={{ uri: remoteURL }} resizeMode="contain" style={styles.picture} />;
  if (!iconName) return null;
  if (isBristolPoopType(iconName)) {
    const uri = BRISTOL_POOP_TYPE_URIS[iconName];
    return <DSImage source={{ uri }} resizeMode="contain" style={styles.stoolPicture} />;
  }
  if (!isDSIconName(iconName)) return null;
  return <DSIcon name={iconName} size="m" color={isSelected ? 'textInverse' : 'textPrimary'} />;
}

const SEPARATOR = ' - ';

/** Splits a text such as "type 4 - like a sausage" into a name and, below it, a description. */
function ChoiceText({ text, isSelected }: { text: string; isSelected: boolean }) {
  const color = isSelected ? 'textInverse' : 'textPrimary';
  const [name = '', ...description] = text.split(SEPARATOR);
  if (description.length === 0) {
    return (
      <DSText typography="p3Regular" color={color} textAlign="center" style={styles.text}>
        {text}
      </DSText>
    );
  }
  return (
    <View style={[styles.text, styles.nameAndDescription]}>
      <DSText typography="p2Regular" color={color} textAlign="center" allowFontScaling={false}>
        {splitIntoWords(name).join(' ').toUpperCase()}
      </DSText>
      <DSText typography="p3Light" color={color} textAlign="center" allowFontScaling={false}>
        {description.join(SEPARATOR)}
      </DSText>
    </View>
  );
}

const splitIntoWords = (text: string) => text.match(/\p{Lu}?\p{Ll}+|\p{Lu}+(?!\p{Ll})|\p{Lo}+|\d+/gu) ?? [];

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: DSGrid[8] },
  card: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[8],
    justifyContent: 'center',
    paddingHorizontal: DSGrid[8],
    paddingVertical: DSGrid[8],
  },
  // Fits two cards in a row at any width. If the last card is alone, an empty place fills the row.
  place: { flexBasis: '40%', flexGrow: 1 },
  pictureCard: { minHeight: 200 },
  iconCard: { minHeight: 132 },
  selected: { backgroundColor: DSColors.secondaryBrandDefault },
  pressed: { opacity: 0.6 },
  picture: { height: 100, width: 88 },
  stoolPicture: { height: 40, width: 88 },
  text: { marginTop: DSGrid[16] },
  nameAndDescription: { gap: DSGrid[4] },
});
