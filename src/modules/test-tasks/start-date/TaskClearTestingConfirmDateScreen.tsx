import { DSButton, DSDivider, DSGrid, DSHeader, DSScreen, DSText, DSTopNavigation } from 'design-system';
import type { IconName } from 'design-system/blocks/icon/DSIcon';
import { isBefore, startOfTomorrow, subDays } from 'date-fns';
import { StyleSheet, View } from 'react-native';

import { findEvent } from '~/domain/test-programme/participant-events';
import { Cohort } from '~/domain/test-programme/study';
import { extractErrorMessage } from '~/services/base/fetch-error';
import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import { useOnSelectedDateForEventKey } from '~/shared/task-screens/use-on-selected-date-for-event-key';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';
import { usePrimaryStudy } from '~/store/slices/auth-selectors';
import '~/translations/en/study-start-date';
import { t } from '~/translations/i18n';
import { TaggedText } from '~/translations/TaggedText';
import { newDateWithArgs } from '~/utils/dates';
import { formatDateLocale } from '~/utils/format-dates';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

const REQUIREMENTS =
  'select-study-start-date.clear-testing.clearer-test-logging.confirm-start-date-requirements';

/** Shows what the member has to do on the chosen day and on the day before. Then saves the day. */
export function TaskClearTestingConfirmDateScreen() {
  const navigation = useAppNavigation();
  const { participantEventKey: key, selectedDate } = useAppRoute<'TaskConfirmDate'>().params;
  const date = newDateWithArgs(selectedDate);
  const { showToast } = useMessage();
  const { completedEvents } = useParticipantEvents();
  const { onSelectedDateForEventKey } = useOnSelectedDateForEventKey();
  const wearsSensor = usePrimaryStudy()?.cohort !== Cohort.NS;

  const submitDate = async () => {
    // If the screen was left open, the chosen day may have come.
    if (isBefore(date, startOfTomorrow())) {
      const body = t('select-study-start-date.clear-testing-b-flow.toast-select-date-within-6-weeks');
      showToast(body, { dismissAfter: DefaultUIMessageDismissTime });
      return navigation.goBack();
    }
    try {
      await onSelectedDateForEventKey({
        key,
        date,
        completedEvent: findEvent(completedEvents, key),
        onSubmitCompleted: () => navigation.navigate('TaskConfirmDateVideo'),
      });
    } catch (failure) {
      showToast(extractErrorMessage(failure), { dismissAfter: DefaultUIMessageDismissTime });
    }
  };

  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={<DSTopNavigation colorVariant="transparent" back={navigation.goBack} />}
      stickyFooter={
        <DSButton
          variant="primary"
          size="xl"
          text={t('select-study-start-date.clear-testing.button-confirm')}
          onPress={submitDate}
        />
      }
    >
      <View style={styles.body}>
        <View style={styles.titles}>
          <DSText typography="p2Light" textAlign="center">
            {t('select-study-start-date.clear-testing.mini-title-8')}
          </DSText>
          <DSText typography="lotaH5Regular" textAlign="center" accessibilityRole="header">
            {t('select-study-start-date.clear-testing-b-flow.what-to-expect')}
          </DSText>
        </View>
        {wearsSensor ? (
          <>
            <DayToExpect
              date={subDays(date, 1)}
              items={[
                ['BsSensorBig1', t(`${REQUIREMENTS}.day-before.apply-sensor`)],
                ['LunchCentreOff', t(`${REQUIREMENTS}.day-before.fast-overnight`)],
              ]}
            />
            <DSDivider />
          </>
        ) : null}
        <DayToExpect
          date={date}
          items={[
            ['BusOff', t(`${REQUIREMENTS}.day-of.limit-travel`)],
            ['Cycle', t(`${REQUIREMENTS}.day-of.avoid-exercise`)],
            ['Home', t(`${REQUIREMENTS}.day-of.time-and-privacy`)],
          ]}
        />
        {wearsSensor ? <DSDivider /> : null}
      </View>
    </DSScreen>
  );
}

interface DayProps {
  date: Date;
  items: readonly (readonly [icon: IconName, text: string])[];
}

function DayToExpect({ date, items }: DayProps) {
  return (
    <View style={styles.day}>
      <DSText typography="p4Light">
        <TaggedText
          text={`${REQUIREMENTS}.label`}
          values={{ date: formatDateLocale(date, 'EEE d MMM') }}
          elements={{ bold: <DSText typography="p4Regular" /> }}
        />
      </DSText>
      {items.map(([icon, text]) => (
        <DSHeader key={icon} iconName={icon} header={text} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: DSGrid[24], paddingBottom: DSGrid[24] },
  day: { gap: DSGrid[16] },
  titles: { gap: DSGrid[8] },
});
