import { differenceInMinutes } from 'date-fns';

import { usesTwentyFourHourClock } from '~/platform/locale';
import '~/translations/en/add-meal';
import { t } from '~/translations/i18n';
import { newDateWithArgs, type DateValue } from '~/utils/dates';
import { formatDateLocale } from '~/utils/format-dates';

/**
 * Returns "Now" if the time is less than two minutes away. Otherwise, returns the time of day in the phone's
 * format.
 */
export function getMealDisplayTime(value: DateValue): string {
  const time = newDateWithArgs(value);
  if (Math.abs(differenceInMinutes(new Date(), time)) < 2) return t('add-meal-screen.meal-timing-now');
  return formatDateLocale(time, usesTwentyFourHourClock() ? 'HH:mm' : 'hh:mm a');
}
