import { formatDistanceStrict, isFuture } from 'date-fns';

import { DescriptorSeparator } from '~/domain/texts/descriptor';
import { getQuantityAndUnitText } from '~/shared/food/quantity-text';
import type { RecentFood } from '~/store/slices/confirmable-quantity-modal';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';
import { newDateWithArgs } from '~/utils/dates';

/** Returns a text such as "3 days ago". */
export const getRecentMealRelativeTiming = (date: Date): string =>
  t(`search-screen.recent-meal-item-time-${isFuture(date) ? 'in-future' : 'ago'}`, {
    time: formatDistanceStrict(date, new Date()),
  });

/** Returns how much of the food was eaten and when, for example "100 g · 3 days ago". */
export const getSubtitleFromRecent = ({ quantity, serving_size, unit, start_at }: RecentFood): string =>
  getQuantityAndUnitText({ quantity, servingSize: serving_size, unit }) +
  DescriptorSeparator +
  getRecentMealRelativeTiming(newDateWithArgs(start_at));
