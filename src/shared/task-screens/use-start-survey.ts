import { extractErrorMessage } from '~/services/base/fetch-error';
import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import { useProfile } from '~/store/slices/auth-selectors';
import { useJournalViewingDateAsDate } from '~/store/slices/journal';
import { atThisTimeOfDay } from '~/utils/dates';
import { useAppNavigation } from '~/utils/navigation';
import { getTimeZone } from '~/utils/time-zone';

import { getSurveyAddress } from './survey-forms';

interface SurveyOptions {
  /** Told to the form besides who the member is. */
  fields?: Parameters<typeof getSurveyAddress>[2];
  /** Whether it counts for the day that the diary shows, rather than for the moment when it is finished. */
  isOfViewingDay?: boolean;
  testConfigId?: string;
}

/** Returns what opens the survey of a task. Its screen records the task once the form is answered. */
export function useStartSurvey(participantEventKey: string) {
  const navigation = useAppNavigation();
  const member = useProfile();
  const viewingDate = useJournalViewingDateAsDate();
  const { showToast } = useMessage();
  return ({ fields, isOfViewingDay = false, testConfigId }: SurveyOptions = {}) => {
    try {
      const url = getSurveyAddress(participantEventKey, member, fields);
      const moment = { measuredAt: atThisTimeOfDay(viewingDate).toISOString(), measuredAtTz: getTimeZone() };
      navigation.push('Lesson', { url, participantEventKey, testConfigId, ...(isOfViewingDay && moment) });
    } catch (failure) {
      showToast(extractErrorMessage(failure), { dismissAfter: DefaultUIMessageDismissTime });
    }
  };
}
