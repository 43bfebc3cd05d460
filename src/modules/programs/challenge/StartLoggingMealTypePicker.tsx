import { DSGrid } from 'design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { afterInteractions } from '~/platform/deferred-work';
import type { AppModalContentProps } from '~/shared/app-modal/modal-requests';
import { MealTypeAndTimePicker } from '~/shared/meal-time/MealTypeAndTimePicker';
import { getMealTime, getMealType, getMealTypePickerTitle } from '~/shared/meal-time/picker-intention';
import {
  onDateTimeSelected,
  onMealTypeSelected,
  resetMealLogging,
  startedLoggingWithEntryPoint,
} from '~/store/slices/meal-logging';
import { useAppDispatch } from '~/store/store';
import { useAppNavigation, type AppRoutes } from '~/utils/navigation';

declare module '~/shared/app-modal/modal-requests' {
  interface AppModalInputs {
    START_LOGGING_MEAL_TYPE_PICKER: {
      /** Where the logging began, for analytics. */
      entryPoint: string;
      searchStackParams?: AppRoutes['SearchStack'];
    };
  }
}

/** Asks for the type and time of a new meal, and then opens the search. */
export function StartLoggingMealTypePicker({
  entryPoint,
  searchStackParams = { screen: 'StartMealSearchScreen', flow: 'meal-logging' },
  onClose,
}: AppModalContentProps<'START_LOGGING_MEAL_TYPE_PICKER'>) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const [type, setType] = useState(() => getMealType());
  const [date, setDate] = useState(() => getMealTime());

  const start = () => {
    onClose();
    afterInteractions(() => {
      dispatch(resetMealLogging());
      dispatch(onMealTypeSelected(type));
      dispatch(onDateTimeSelected(date.toISOString()));
      dispatch(startedLoggingWithEntryPoint({ name: entryPoint }));
      navigation.navigate('SearchStack', searchStackParams);
    });
  };
  return (
    <View style={styles.sheet}>
      <MealTypeAndTimePicker
        mode="datetime"
        title={getMealTypePickerTitle(date)}
        selectedDate={date}
        selectedType={type}
        onDateChange={setDate}
        onMealTypeSelected={setType}
        onContinue={start}
      />
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { paddingBottom: DSGrid[16] } });
