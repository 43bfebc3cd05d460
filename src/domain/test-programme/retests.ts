import { addDays, endOfDay } from 'date-fns';

/** The day in test from which a retest shows as starting soon. */
export const MAX_DAYS_BEFORE_RETEST_START = -7;

/** A retest stays active until the end of the ninth day after its start. */
export const calculateRetestOverdueEndDate = (start: Date): Date => endOfDay(addDays(start, 9));
