import { analyticsService } from '~/analytics/classic/analytics-service';
import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { useAppNavigation } from '~/utils/navigation';

const { TaskSelectStartDate, RetestMicrobiomeSelectStartDate } = ParticipantEventKey;

/** Opens a task of the test programme again, to change what was answered in it. */
export function useOpenTask() {
  const navigation = useAppNavigation();
  return function openTask(key: string) {
    if (key === TaskSelectStartDate) navigation.push('PickStartDate', { canHold: true });
    else if (key === RetestMicrobiomeSelectStartDate) navigation.push('MicrobiomeRetestSetup');
    else navigation.navigate('SurveyTask', { participantEventKey: key });
    analyticsService.track({ type: 'task_selected', task: key, source: 'user_settings' });
  };
}
