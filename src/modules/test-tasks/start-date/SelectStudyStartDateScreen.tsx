import pickStartDate from 'assets/images/kit-onboarding/pick-start-date.png';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { StudyType } from '~/domain/test-programme/study';
import { GenericTaskScreen } from '~/shared/task-screens/GenericTaskScreen';
import { useCheckShouldAllowEditTask } from '~/shared/test-programme/use-check-should-allow-edit-task';
import { selectFirstName, usePrimaryStudy, useStudyStartDate } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/study-start-date';
import { t } from '~/translations/i18n';
import { formatRelativeWithoutTime } from '~/utils/format-dates';
import { useAppNavigation } from '~/utils/navigation';

import { SelectStudyStartDateContent } from './SelectStudyStartDateContent';
import { SelectStudyStartDateContentNS } from './SelectStudyStartDateContentNS';

const KEY = ParticipantEventKey.TaskSelectStartDate;

/** Explains the phases of the test, and lets the member choose the test day. */
export function SelectStudyStartDateScreen() {
  const study = usePrimaryStudy();
  const startDate = useStudyStartDate();
  const canChange = useCheckShouldAllowEditTask({ participantEventKey: KEY });
  const showDatePicker = useShowDatePicker();
  const date = startDate
    ? formatRelativeWithoutTime(startDate, true, 'EEE d LLLL')
    : t('select-study-start-date.holding-no-date-found');
  const Content =
    study && study.study !== StudyType.Product1P3
      ? SelectStudyStartDateContentNS
      : SelectStudyStartDateContent;

  return (
    <GenericTaskScreen
      participantEventKey={KEY}
      isDone={startDate !== null}
      image={pickStartDate}
      completedTitle={t('select-study-start-date.completed-task-title', { date })}
      completedBody={canChange ? t('select-study-start-date.holding-edit-body') : undefined}
      editOptions={[{ label: t('select-study-start-date.edit-task-option'), onPress: showDatePicker }]}
    >
      {(instructions) => <Content {...instructions} showDatePicker={showDatePicker} />}
    </GenericTaskScreen>
  );
}

function useShowDatePicker() {
  const navigation = useAppNavigation();
  const firstName = useAppSelector(selectFirstName) ?? '';
  return () =>
    navigation.push('TaskClearTestingSelectDate', {
      participantEventKey: KEY,
      text: {
        heading: t('select-study-start-date.clear-testing-b-flow.date-picker.heading', { firstName }),
        description: t('select-study-start-date.clear-testing-b-flow.date-picker.description'),
        miniTitle: t('select-study-start-date.clear-testing-b-flow.date-picker.miniTitle'),
      },
    });
}
