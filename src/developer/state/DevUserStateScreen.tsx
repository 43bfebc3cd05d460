import { DSDivider, DSGrid, DSScreen, DSTopNavigation } from 'design-system';
import { useFontScale } from 'design-system/base/font-scale';
import { addDays, format, isValid } from 'date-fns';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  selectMetabolicResultsShippedAt,
  selectMicrobiomeResultsShippedAt,
  useProfile,
} from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import { newDateWithArgs } from '~/utils/dates';
import { useAppNavigation } from '~/utils/navigation';

import { LabelledValue } from '../LabelledValue';

/** Shows the profile of a Classic member. For other members, the screen is empty. */
export function DevUserStateScreen() {
  const navigation = useAppNavigation();
  return (
    <DSScreen
      stickyHeader={<DSTopNavigation colorVariant="white" title="User state" back={navigation.goBack} />}
    >
      {useUserState().map(([label, value], index) => (
        <Fragment key={label}>
          {index > 0 ? <DSDivider /> : null}
          <View style={styles.row}>
            <LabelledValue label={`${label}: `} value={value} />
          </View>
        </Fragment>
      ))}
    </DSScreen>
  );
}

function useUserState(): [label: string, value: string | number | undefined][] {
  const user = useProfile();
  const metabolicShippedAt = useAppSelector(selectMetabolicResultsShippedAt);
  const microbiomeShippedAt = useAppSelector(selectMicrobiomeResultsShippedAt);
  const fontScale = useFontScale();
  if (!user) return [];

  const study = user.studies[0];
  return [
    ['Username', user.username],
    ['User type', user.user_type],
    ['Cohort', study?.cohort ?? 'None'],
    ['Country', study?.country ?? 'None'],
    ['Test start date', describeDayAfter(study?.start_at)],
    ['Metabolic Results shipped at', metabolicShippedAt ?? 'Not shipped yet'],
    ['Microbiome Results shipped at', microbiomeShippedAt ?? 'Not shipped yet'],
    ['Plan start date', describeDayAfter(user.plans?.[0]?.start_date)],
    ['Set meal type', study?.set_meal_type],
    ['CGM sensor type', study?.cgm_sensor_type],
    ['Platform', 'android'],
    ['Font Scale', fontScale],
    ['Tags', user.tags?.join(', ') ?? 'None'],
  ];
}

/** Formats the day after `start`: a study or a plan begins one day after its stored start. */
function describeDayAfter(start: string | null | undefined): string {
  if (!start) return 'None';
  try {
    const day = addDays(newDateWithArgs(start), 1);
    return isValid(day) ? format(day, 'EEE d MMM yyyy') : 'None';
  } catch {
    // `newDateWithArgs` has already reported the invalid date.
    return 'None';
  }
}

const styles = StyleSheet.create({ row: { paddingVertical: DSGrid[12] } });
