import { useEffect } from 'react';

import { calculateTimelineSchedule } from '~/domain/test-programme/timeline-schedule';
import { selectHasTassoDevice, selectIsCookiesSetMeal, usePrimaryStudy } from '~/store/slices/auth-selectors';
import { setTimelineSchedule } from '~/store/slices/content';
import { useAppDispatch, useAppSelector } from '~/store/store';

import { useHasCgmSensor } from '../use-has-cgm-sensor';

/** Keeps the schedule of the member's tasks and lessons up to date. It depends on their kit. */
export function TimelineScheduler() {
  const dispatch = useAppDispatch();
  const study = usePrimaryStudy();
  const hasStudy = study !== undefined;
  const cgmSensorType = study?.cgm_sensor_type;
  const isCookiesSetMeal = useAppSelector(selectIsCookiesSetMeal);
  const hasTassoDevice = useAppSelector(selectHasTassoDevice);
  const hasCgmSensor = useHasCgmSensor();

  useEffect(() => {
    const kit = { isCookiesSetMeal, hasTassoDevice, hasCgmSensor, cgmSensorType };
    dispatch(setTimelineSchedule(hasStudy ? calculateTimelineSchedule(kit) : undefined));
  }, [dispatch, hasStudy, isCookiesSetMeal, hasTassoDevice, hasCgmSensor, cgmSensorType]);
  return null;
}
