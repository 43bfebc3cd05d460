import { isToday, subDays } from 'date-fns';

import { getLocalDateFromDate } from '~/utils/dates';

export const STUDY_ERRORS = {
  config: 'Error with start config',
  selectingStartDate: 'Unable to select start date',
  updatingStartDate: 'Error updating study date.',
} as const;

/** The start that the server stores for a chosen test day: the day before, but never one that has passed. */
export const getFormattedStudyStartDate = (date: Date): string =>
  getLocalDateFromDate(isToday(date) ? date : subDays(date, 1));
