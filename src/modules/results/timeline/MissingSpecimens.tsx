import { DSBorderRadius, DSColorPalette, DSGrid, DSLinkButton, DSText } from 'design-system';
import { startOfToday, subDays } from 'date-fns';
import { StyleSheet, View } from 'react-native';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import type { Specimen } from '~/domain/test-programme/specimens';
import { useMissingSpecimens } from '~/shared/results/use-missing-specimens';
import { useOnJournalItemSelected } from '~/shared/test-programme/timeline/use-on-journal-item-selected';
import { useStudyStartDate } from '~/store/slices/auth-selectors';
import { updateViewingDate } from '~/store/slices/journal';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/results-timeline';
import '~/translations/en/task-screens';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

/** Names what the results wait for, and leads to what the diary asks for no more. */
export function MissingSpecimens() {
  const missing = useMissingSpecimens();
  const ways = useWays();
  if (missing.length === 0) return null;
  return (
    <View style={styles.missing}>
      {missing.map((specimen) => (
        <View key={specimen}>
          <DSText typography="p3Light">{t(`results-timeline.missing.${specimen}`)}</DSText>
          {specimen === 'blood' ? null : (
            <DSLinkButton
              size="s"
              shouldFitContainer={false}
              text={t(`results-timeline.tell-missing.${specimen}`)}
              onPress={ways[specimen]}
            />
          )}
        </View>
      ))}
      <DSText typography="p3Light">{t('results-timeline.missing.help')}</DSText>
    </View>
  );
}

function useWays(): Record<Exclude<Specimen, 'blood'>, () => void> {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const today = startOfToday();
  const { onTaskSelected } = useOnJournalItemSelected(today);
  const testDay = useStudyStartDate() ?? today;
  return {
    gut() {
      dispatch(updateViewingDate(today));
      onTaskSelected(ParticipantEventKey.TaskDoGutHealthTest, 'results_timeline');
    },
    bloodSugar() {
      // The time is asked for that day.
      dispatch(updateViewingDate(subDays(testDay, 1)));
      navigation.push('TaskMeasurementTimePicker', {
        participantEventKey: ParticipantEventKey.TaskApplyBloodSugarSensor,
        miniTitle: t('task-time-measurement.select-time'),
        heading: t('task-time-measurement.apply-blood-sensor-heading'),
        description: t('task-time-measurement.enter-exact-time'),
      });
    },
  };
}

const styles = StyleSheet.create({
  missing: {
    backgroundColor: DSColorPalette.decorative.lime[200],
    borderRadius: DSBorderRadius[8],
    gap: DSGrid[8],
    marginTop: DSGrid[12],
    padding: DSGrid[12],
  },
});
