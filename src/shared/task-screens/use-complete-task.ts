import { findRetestOfTask } from '~/domain/test-programme/retests';
import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import { useTestConfig } from '~/shared/test-programme/use-test-config';
import { useJournalViewingDateAsDate } from '~/store/slices/journal';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/task-screens';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

/** Returns a function that records that the task is done now, and then returns to the diary. */
export function useCompleteTask(participantEventKey: string): () => Promise<void> {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { showToast, removeMessage } = useMessage();
  const retest = findRetestOfTask(participantEventKey, useTestConfig(useJournalViewingDateAsDate()));
  return async () => {
    // Removes the error of the last try.
    removeMessage();
    const event = { event_type: participantEventKey, test_config_id: retest?.test_config_id };
    const result = await dispatch(submitParticipantEvent(event));
    if (submitParticipantEvent.fulfilled.match(result)) return navigation.popToTop();
    const body = result.payload ?? t('holding-page-content.not-recorded');
    showToast(body, { dismissAfter: DefaultUIMessageDismissTime });
  };
}
