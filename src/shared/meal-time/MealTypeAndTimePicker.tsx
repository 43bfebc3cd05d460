import { DSButton, DSDateTimeWheel, DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import type { MealType } from '~/domain/meal/meal-type';
import { usesTwentyFourHourClock } from '~/platform/locale';
import '~/translations/en/meal-logging';
import { t } from '~/translations/i18n';
import { formatRelativeWithoutTime } from '~/utils/format-dates';

import { MealTypePicker } from './MealTypePicker';

interface Props {
  title: string;
  selectedDate: Date;
  selectedType: string;
  confirmButtonTitle?: string;
  mode: 'datetime' | 'date' | 'time';
  onDateChange: (date: Date) => void;
  onMealTypeSelected: (type: MealType) => void;
  onContinue: () => void;
}

/** Lets the member choose the type and the time of a meal. */
export const MealTypeAndTimePicker = ({
  title,
  selectedDate,
  selectedType,
  confirmButtonTitle = t('journal-meal-picker-modal.cta'),
  mode,
  onDateChange,
  onMealTypeSelected,
  onContinue,
}: Props) => (
  <View style={styles.content}>
    <DSText typography="p1Light" textAlign="center" accessibilityRole="header">
      {title}
    </DSText>
    <DSDateTimeWheel
      testID="date-picker"
      date={selectedDate}
      onDateChange={onDateChange}
      mode={mode}
      minuteInterval={15}
      usesTwentyFourHourClock={usesTwentyFourHourClock()}
      formatDay={(day) => formatRelativeWithoutTime(day)}
    />
    <MealTypePicker selectedType={selectedType} onMealTypeSelected={onMealTypeSelected} />
    <View style={styles.button}>
      <DSButton
        variant="primary"
        size="xl"
        testID="meal-type-picker-continue-button"
        text={confirmButtonTitle}
        onPress={onContinue}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  button: { marginTop: DSGrid[16] },
  content: { gap: DSGrid[16], paddingTop: DSGrid[16] },
});
