import { extractErrorMessage } from '~/services/base/fetch-error';
import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import { useProfile } from '~/store/slices/auth-selectors';
import { useJournalViewingDateAsDate } from '~/store/slices/journal';
import { atThisTimeOfDay } from '~/utils/dates';
import { useAppNavigation } from '~/utils/navigation';
import { getTimeZone } from '~/utils/time-zone';

import { getSurveyAddress } from './survey-forms';

interface SurveyOptions {
  /** More data for the form, besides that of the member. */
  fields?: Parameters<typeof getSurveyAddress>[2];
  /**
   * If true, the survey counts for the day that the diary shows. Otherwise, it counts for the time at which
   * it is finished.
   */
  isOfViewingDay?: boolean;
  testConfigId?: string;
}

/**
 * Returns a function that opens the survey of a task. The `Lesson` screen records the task once the form is
 * finished.
 */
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
