import { CgmSensorType, SupportedCountry } from '~/domain/test-programme/study';
import { selectCgmSensorType, useStudyCountry } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

/**
 * What the pages about the member's blood-sugar sensor depend on. Older studies name no sensor. One that the app
 * doesn't know yet has no type: the instructions for another one would ruin it.
 */
export function useSensor() {
  const name = useAppSelector(selectCgmSensorType) ?? CgmSensorType.LIBRE_14_DAY;
  const type = Object.values(CgmSensorType).find((known) => known === name);
  /** There the reader app shows other units. */
  const isInBritain = useStudyCountry() === SupportedCountry.GB;
  return { type, isInBritain };
}
