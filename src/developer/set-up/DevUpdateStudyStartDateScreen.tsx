import { differenceInDays } from 'date-fns';
import { useState } from 'react';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { reloadProfile } from '~/shared/member/member-thunks';
import { reloadTestingHistory } from '~/shared/member/reload-testing-history';
import { useMessage } from '~/shared/messages/use-message';
import { TaskMeasurementTimePicker } from '~/shared/task-screens/TaskMeasurementTimePicker';
import { useOnSelectedDateForEventKey } from '~/shared/task-screens/use-on-selected-date-for-event-key';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';
import { useStudyStartDate } from '~/store/slices/auth-selectors';
import { useAppDispatch } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

import { askToShiftSpecialTasks, findSpecialTasks } from './shift-special-tasks';

const key = ParticipantEventKey.TaskSelectStartDate;

/**
 * Changes the start date of the member's test. Then offers to move the blood tests and set meals that they
 * have logged.
 */
export function DevUpdateStudyStartDateScreen() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { showToast } = useMessage();
  const { onSelectedDateForEventKey } = useOnSelectedDateForEventKey();
  const { completedEvents } = useParticipantEvents();
  const startDate = useStudyStartDate();
  const [initialDate] = useState(() => startDate ?? new Date());

  const setStartDate = async (date: Date) => {
    // The tasks that the member has logged for the old start date.
    const tasks = startDate && (await findSpecialTasks(dispatch, startDate));

    const shiftTasks = async () => {
      const isDone =
        !tasks ||
        (await askToShiftSpecialTasks({
          dispatch,
          showToast,
          diff: differenceInDays(date, startDate),
          ...tasks,
        }));
      // The dates of the results have changed with the start date.
      void dispatch(reloadProfile());
      void reloadTestingHistory(dispatch).catch(() => undefined);
      if (isDone) navigation.goBack();
    };
    await onSelectedDateForEventKey({
      key,
      date,
      completedEvent: completedEvents.find(({ event_type }) => event_type === key),
      onUpdateCompleted: () => void shiftTasks(),
    });
  };
  return (
    <TaskMeasurementTimePicker
      mode="date"
      initialDateTime={initialDate}
      miniTitle="Select date"
      heading="What date do you want your primary study to start?"
      description="Enter exact date"
      ctaLabelType="set"
      ctaLabel="Set study start date"
      onSelectedMeasurementTime={setStartDate}
    />
  );
}
