import { useNewestAnswer } from '~/services/base/use-newest-answer';
import { getMeasurableFood } from '~/shared/food/measurable-food';
import { useAppDispatch } from '~/store/store';
import { getUserCountryLocale } from '~/translations/locale';

const report = { title: 'Core-Loop Error', tags: { module: 'core-loop', feature: 'photo-logging' } };

/** The ways of measuring a food; absent when they can't be had. */
export function useMeasurementOptions(foodId: string) {
  const dispatch = useAppDispatch();
  const { answer, isCurrent, isLoading, tryAgain } = useNewestAnswer(foodId, () =>
    dispatch(getMeasurableFood({ foodId, country: getUserCountryLocale(), report })),
  );
  return { isLoading, options: isCurrent ? answer?.options : undefined, tryAgain };
}
