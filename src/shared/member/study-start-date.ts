import { isToday, subDays } from 'date-fns';

import { getLocalDateFromDate } from '~/utils/dates';

/** The start that the server stores for a chosen test day: the day before, but never one that has passed. */
export const getFormattedStudyStartDate = (date: Date): string =>
  getLocalDateFromDate(isToday(date) ? date : subDays(date, 1));
