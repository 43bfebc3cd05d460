import { format } from 'date-fns';

import { usesTwentyFourHourClock } from '~/platform/locale';

import { newDateWithArgs, type DateValue } from './dates';

/** The time of day as the phone's clock shows it: "21:30" or "9:30 PM". */
export const PrettyDisplayTime = (value: DateValue): string =>
  format(newDateWithArgs(value), usesTwentyFourHourClock() ? 'H:mm' : 'h:mm aa');
