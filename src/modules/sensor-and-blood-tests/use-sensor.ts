import { CgmSensorType, SupportedCountry } from '~/domain/test-programme/study';
import { selectCgmSensorType, useStudyCountry } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

/** What the pages about the member's blood-sugar sensor depend on. Older studies name no sensor. */
export function useSensor() {
  const type = useAppSelector(selectCgmSensorType) ?? CgmSensorType.LIBRE_14_DAY;
  /** There the reader app shows other units. */
  const isInBritain = useStudyCountry() === SupportedCountry.GB;
  return { type, isInBritain };
}
