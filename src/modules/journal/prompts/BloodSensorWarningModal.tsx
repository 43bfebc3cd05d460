import { useFocusEffect } from '@react-navigation/native';
import { isPast } from 'date-fns';
import { DSButton } from 'design-system';
import { useCallback } from 'react';

import { logSetMeal5 } from '~/shared/test-programme/set-meals/task-images';
import { getSetMealItemString } from '~/shared/test-programme/set-meals/set-meal-texts';
import { selectIsCookiesSetMeal } from '~/store/slices/auth-selectors';
import { calibrationWarningAsDate, setCalibrationWarningModalTime } from '~/store/slices/journal';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/test-journal';
import { t } from '~/translations/i18n';
import { PrettyDisplayTime } from '~/utils/display-time';

import { WarningModal } from './WarningModal';

/** Warns members who want to eat a test meal before their new blood-sugar sensor is ready. */
export function BloodSensorWarningModal() {
  const dispatch = useAppDispatch();
  const readyTime = useAppSelector(calibrationWarningAsDate);
  const item = getSetMealItemString(useAppSelector(selectIsCookiesSetMeal)).toLowerCase();
  const close = useCallback(() => void dispatch(setCalibrationWarningModalTime(null)), [dispatch]);

  useFocusEffect(
    useCallback(() => {
      if (readyTime && isPast(readyTime)) close();
    }, [readyTime, close]),
  );
  return (
    <WarningModal
      isOpen={readyTime !== null}
      onClose={close}
      image={logSetMeal5}
      miniTitle={t('blood-sensor-calibration.mini-title')}
      title={t('blood-sensor-calibration.title')}
      body={t('blood-sensor-calibration.body', { time: PrettyDisplayTime(readyTime), item })}
      bottomView={
        <DSButton variant="primary" size="xl" text={t('blood-sensor-calibration.cta')} onPress={close} />
      }
    />
  );
}
