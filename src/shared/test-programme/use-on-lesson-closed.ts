import { analyticsService } from '~/analytics/classic/analytics-service';
import { isRetakableSurvey } from '~/domain/test-programme/participant-event-keys';
import { findCompletedEvent } from '~/domain/test-programme/task-completion';
import { submitParticipantEvent, updateParticipantEvent } from '~/services/journal/participant-event-thunks';
import { useAppDispatch } from '~/store/store';
import { AppException } from '~/utils/app-exception';
import { newDateWithArgs } from '~/utils/dates';
import { useAppNavigation } from '~/utils/navigation';
import { getTimeZone } from '~/utils/time-zone';

import { useParticipantEvents } from './use-participant-events';

interface ClosedLesson {
  participantEventKey: string;
  /** False when the member left before the end. */
  completed: boolean;
  /** In ISO 8601 format. Default: now. */
  measuredAt?: string;
  measuredAtTz?: string;
  isLesson?: boolean;
  source?: string;
  onSubmitted?: () => void;
  onUpdated?: () => void;
  /** Required for a retest: the id of its configuration. */
  testConfigId?: string;
}

/**
 * Returns a function that records that a task or lesson is done, and closes it. The first time, it opens the
 * diary. Later, it returns to the previous screen. It stays where it is if the member has left in the
 * meantime, and rejects if the event can't be saved.
 */
export function useOnLessonClosed() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { completedEvents } = useParticipantEvents();

  async function onLessonClosed(lesson: ClosedLesson): Promise<void> {
    const { participantEventKey: key, measuredAt, measuredAtTz, testConfigId } = lesson;
    if (!lesson.completed) return navigation.goBack();

    const moment = measuredAt ? newDateWithArgs(measuredAt) : new Date();
    const recorded = findCompletedEvent(key, completedEvents, moment, testConfigId);
    if (recorded) {
      const changes = { measured_at: moment.toISOString(), measured_at_tz: measuredAtTz ?? getTimeZone() };
      const result = await dispatch(updateParticipantEvent({ ...recorded, ...changes }));
      if (!updateParticipantEvent.fulfilled.match(result))
        throw new AppException(result.payload ?? 'Unable to update completed event.');
      navigation.goBack();
      lesson.onUpdated?.();
      if (isRetakableSurvey(key)) analyticsService.track({ type: 'retaken_survey', event: key });
      return;
    }
    const result = await dispatch(
      submitParticipantEvent({
        event_type: key,
        measured_at: measuredAt,
        measured_at_tz: measuredAtTz,
        isLesson: lesson.isLesson,
        source: lesson.source,
        test_config_id: testConfigId,
      }),
    );
    if (!submitParticipantEvent.fulfilled.match(result))
      throw new AppException(result.payload ?? 'Unable to submit completed event.');
    navigation.popToTop();
    lesson.onSubmitted?.();
  }
  return { onLessonClosed };
}
