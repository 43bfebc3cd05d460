import { startOfWeek } from 'date-fns';

/** Local midnight of the day on which the week begins where the member lives: Sunday in the US, else Monday. */
export const startOfLocalWeek = (day: Date, country: string) =>
  startOfWeek(day, { weekStartsOn: country === 'US' ? 0 : 1 });
