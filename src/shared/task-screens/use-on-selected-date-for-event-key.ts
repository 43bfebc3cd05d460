import { differenceInCalendarDays } from 'date-fns';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import { extractErrorMessage, isTooLate } from '~/services/base/fetch-error';
import { getParticipantEvents } from '~/services/journal/participant-event-thunks';
import { useUpdateUserTestDateMutation } from '~/services/monolith/users';
import { usePatchTestConfigMutation } from '~/services/testing-cycle/endpoints';
import { reloadProfile } from '~/shared/member/member-thunks';
import { sayTooLate } from '~/shared/member/say-too-late';
import { getFormattedStudyStartDate } from '~/shared/member/study-start-date';
import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import { onSubmitParticipantEvent, onUpdateParticipantEvent } from '~/shared/test-programme/record-event';
import { selectStudyStartDateString, usePrimaryStudy } from '~/store/slices/auth-selectors';
import { setUnsentKitBarcode } from '~/store/slices/task';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/study-start-date';
import { t } from '~/translations/i18n';
import { AppException } from '~/utils/app-exception';
import { getLocalDateFromDate } from '~/utils/dates';
import { formatRelativeWithoutTime } from '~/utils/format-dates';
import { useAppNavigation } from '~/utils/navigation';

const { BoxScanned, TaskSelectStartDate, RetestMicrobiomeSelectStartDate } = ParticipantEventKey;

interface SelectedDate {
  /** Key of the task in which the member chooses the day of their test or retest. */
  key: string;
  /** The test day, or the first day of a retest. */
  date: Date;
  /** Set if the member is changing an earlier choice. */
  completedEvent?: ParticipantEvent;
  level?: number;
  /** Required for a retest: the id of its configuration. */
  testConfigId?: string;
  /** Called when the test day is saved for the first time. Default: opens the diary. */
  onSubmitCompleted?: () => void;
  /** Called when the test day is changed. Default: opens the diary. */
  onUpdateCompleted?: () => void;
}

/**
 * Returns a function that saves the day that a member chose for their test or retest, and records the task.
 * If the backend refuses the day, it shows an error and records nothing. It rejects if a later step fails.
 */
export function useOnSelectedDateForEventKey() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { showToast } = useMessage();
  const hasStudy = usePrimaryStudy() !== undefined;
  const unsentKitBarcode = useAppSelector((state) => state.task.unsentKitBarcode);
  const [updateTestDate] = useUpdateUserTestDateMutation();
  const [patchTestConfig] = usePatchTestConfigMutation();

  const tellRefusal = (error: object) => {
    if (isTooLate(error)) return sayTooLate(extractErrorMessage(error));
    const cannotStart = 'status' in error && error.status === 400;
    const body = t(
      cannotStart ? 'pick-start-date-onboarding.config-error' : 'pick-start-date-onboarding.error',
    );
    showToast(body, { dismissAfter: DefaultUIMessageDismissTime });
  };

  /**
   * Returns a function that calls `goOn`. If the member has left the screen, it first shows a message that
   * the day is saved.
   */
  const afterTelling = (day: Date, goOn: () => void) => () => {
    if (!navigation.isFocused()) {
      const date = formatRelativeWithoutTime(day, true, 'EEE d LLLL');
      const body = t('select-study-start-date.completed-task-title', { date });
      showToast(body, { dismissAfter: DefaultUIMessageDismissTime });
    }
    goOn();
  };

  async function saveTestDay({ key, date, level, completedEvent, ...selected }: SelectedDate) {
    // Sends the scan of the kit, if that has failed before. Even if it fails again, the test day is saved.
    let isScanMissing = false;
    if (unsentKitBarcode) {
      const forget = () => void dispatch(setUnsentKitBarcode(undefined));
      const scan = onSubmitParticipantEvent(dispatch, BoxScanned, forget, { value: unsentKitBarcode });
      await scan.catch(() => {
        isScanMissing = true;
      });
    }
    if (hasStudy) {
      const start_date = getFormattedStudyStartDate(date);
      const { error } = await updateTestDate({ start_date });
      if (error) {
        // Only the response may have been lost. Then the test day has changed anyway.
        await dispatch(reloadProfile());
        const stored = dispatch((_, getState) => selectStudyStartDateString(getState()));
        if (stored !== start_date) return tellRefusal(error);
      }
      // The backend has recorded the scan together with the day. Until the app knows the scan, the diary has
      // no tasks.
      if (isScanMissing) void dispatch(getParticipantEvents());
    }
    const openDiary = () => navigation.reset({ index: 0, routes: [{ name: 'JournalScreen' }] });
    const { onSubmitCompleted = openDiary, onUpdateCompleted = openDiary } = selected;
    if (completedEvent) {
      await onUpdateParticipantEvent(dispatch, completedEvent, afterTelling(date, onUpdateCompleted));
      return;
    }
    await onSubmitParticipantEvent(dispatch, key, afterTelling(date, onSubmitCompleted), { level });
    analyticsService.track({
      type: 'start_date_set',
      days_until_start_date: differenceInCalendarDays(date, new Date()),
      start_date: getLocalDateFromDate(date),
    });
  }

  async function saveRetestDay({ key, date, testConfigId, completedEvent }: SelectedDate) {
    if (!testConfigId) throw new AppException('Empty testConfigId, cannot submit event.');
    const testConfigurationUpdateRequest = { test_start_date: date.toISOString() };
    const { error } = await patchTestConfig({ id: testConfigId, testConfigurationUpdateRequest });
    if (error) return tellRefusal(error);
    const leave = afterTelling(date, navigation.popToTop);
    if (completedEvent) {
      const doneAt = new Date(completedEvent.measured_at);
      // The new day is already saved, so an error here doesn't matter. The event keeps its time.
      await onUpdateParticipantEvent(dispatch, completedEvent, leave, doneAt).catch(leave);
    } else {
      await onSubmitParticipantEvent(dispatch, key, leave, { testConfigurationId: testConfigId });
    }
  }

  async function onSelectedDateForEventKey(selected: SelectedDate): Promise<void> {
    if (selected.key === TaskSelectStartDate) await saveTestDay(selected);
    if (selected.key === RetestMicrobiomeSelectStartDate) await saveRetestDay(selected);
  }
  return { onSelectedDateForEventKey };
}
