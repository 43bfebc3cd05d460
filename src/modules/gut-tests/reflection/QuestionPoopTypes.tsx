import type1 from 'assets/images/tasks/task/reflect-on-biology/type-1.svg';
import type2 from 'assets/images/tasks/task/reflect-on-biology/type-2.svg';
import type3 from 'assets/images/tasks/task/reflect-on-biology/type-3.svg';
import type4 from 'assets/images/tasks/task/reflect-on-biology/type-4.svg';
import type5 from 'assets/images/tasks/task/reflect-on-biology/type-5.svg';
import type6 from 'assets/images/tasks/task/reflect-on-biology/type-6.svg';
import type7 from 'assets/images/tasks/task/reflect-on-biology/type-7.svg';
import { DSBorderRadius, DSColors, DSGrid, DSImage, DSText, Touchable } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/reflection';
import { t } from '~/translations/i18n';

import { Question } from './Question';
import { POOP_COUNT_VALUES } from './questions';

const poopTypes = [
  { number: 1, drawing: type1 },
  { number: 2, drawing: type2 },
  { number: 3, drawing: type3 },
  { number: 4, drawing: type4 },
  { number: 5, drawing: type5 },
  { number: 6, drawing: type6 },
  { number: 7, drawing: type7 },
] as const;

interface Props {
  /** How often the member pooped that day. They can select at most this many types. */
  poopedToday: string;
  selected: readonly string[];
  onChange: (selected: string[]) => void;
}

export function QuestionPoopTypes({ poopedToday, selected, onChange }: Props) {
  const isFull = selected.length >= (POOP_COUNT_VALUES[poopedToday] ?? 0);
  const numbers = selected.map((type) => type.replace('TYPE ', '')).join(', ');
  return (
    <Question
      question={t('reflection.poop-types')}
      answer={numbers && t('reflection.poop-types-answer', { value: numbers })}
    >
      <View style={styles.cards}>
        {poopTypes.map(({ number, drawing }) => {
          const type = `TYPE ${number}`;
          const title = t(`reflection.poop-types-${number}-title`);
          const description = t(`reflection.poop-types-${number}-description`);
          const isSelected = selected.includes(type);
          const isDisabled = isFull && !isSelected;
          const others = selected.filter((other) => other !== type);
          return (
            <Touchable
              key={type}
              accessibilityRole="checkbox"
              aria-checked={isSelected}
              accessibilityLabel={`${title}, ${description}`}
              disabled={isDisabled}
              onPress={() => onChange(isSelected ? others : [...selected, type])}
              style={[styles.card, isSelected && styles.selectedCard, isDisabled && styles.disabledCard]}
            >
              <DSImage source={drawing} resizeMode="contain" style={styles.drawing} />
              <DSText typography="p3Regular" textAlign="center">
                {title}
              </DSText>
              <DSText typography="p3Light" color="textSecondary" textAlign="center">
                {description}
              </DSText>
            </Touchable>
          );
        })}
      </View>
    </Question>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: DSGrid[12] },
  card: {
    alignItems: 'center',
    borderColor: DSColors.borderPrimary,
    borderRadius: DSBorderRadius[12],
    borderWidth: 2,
    padding: DSGrid[12],
    width: '48%',
  },
  selectedCard: { borderColor: DSColors.secondaryBrandDefault },
  disabledCard: { opacity: 0.4 },
  drawing: { height: DSGrid[64], width: '100%' },
});
