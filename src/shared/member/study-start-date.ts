import { isToday, subDays } from 'date-fns';

import { getLocalDateFromDate } from '~/utils/dates';

/**
 * Returns the start date that the server stores for a chosen test day: the day before, or today if the test
 * is today.
 */
export const getFormattedStudyStartDate = (date: Date): string =>
  getLocalDateFromDate(isToday(date) ? date : subDays(date, 1));
