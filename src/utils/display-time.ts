import { format } from 'date-fns';

import { usesTwentyFourHourClock } from '~/platform/locale';

import { newDateWithArgs, type DateValue } from './dates';

/** Returns the time of day in the phone's format, such as "21:30" or "9:30 PM". */
export const PrettyDisplayTime = (value: DateValue): string =>
  format(newDateWithArgs(value), usesTwentyFourHourClock() ? 'H:mm' : 'h:mm aa');
