import { CgmSensorType, SupportedCountry } from '~/domain/test-programme/study';
import { selectCgmSensorType, useStudyCountry } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

/**
 * Returns the type of the member's blood-sugar sensor, and whether they live in Britain. Older studies don't
 * name a sensor: they use the 14-day one. If the app doesn't know the sensor, `type` is `undefined`, because
 * the instructions for another model would ruin it.
 */
export function useSensor() {
  const name = useAppSelector(selectCgmSensorType) ?? CgmSensorType.LIBRE_14_DAY;
  const type = Object.values(CgmSensorType).find((known) => known === name);
  /** In Britain, the reader app shows other units. */
  const isInBritain = useStudyCountry() === SupportedCountry.GB;
  return { type, isInBritain };
}
