import { DSButton, DSGrid, DSRow } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { afterInteractions } from '~/platform/deferred-work';
import { logSetMeal6 } from '~/shared/test-programme/set-meals/task-images';
import {
  fastingWarningAsDate,
  setFastingWarningModalTime,
  setOpenMealPickerModal,
} from '~/store/slices/journal';
import { useAppDispatch, useAppSelector } from '~/store/store';
import '~/translations/en/fasting-info';
import { t } from '~/translations/i18n';
import { PrettyDisplayTime } from '~/utils/display-time';

import { WarningModal } from './WarningModal';

/** Warns members who want to log a meal during the fast after a test meal. */
export function FastingWarningModal() {
  const dispatch = useAppDispatch();
  const fastEnd = useAppSelector(fastingWarningAsDate);
  const close = () => dispatch(setFastingWarningModalTime(null));

  function addMealAnyway() {
    close();
    afterInteractions(() => dispatch(setOpenMealPickerModal(true)));
  }

  return (
    <WarningModal
      isOpen={fastEnd !== null}
      onClose={close}
      image={logSetMeal6}
      miniTitle={t('fasting-info.modal-mini-title')}
      title={t('fasting-info.modal-title', { time: PrettyDisplayTime(fastEnd) })}
      body={t('fasting-info.modal-body')}
      bottomView={
        <DSRow style={styles.buttons}>
          <View style={styles.button}>
            <DSButton
              variant="primary"
              size="l"
              text={t('fasting-info.modal-cta-1')}
              onPress={addMealAnyway}
            />
          </View>
          <View style={styles.button}>
            <DSButton variant="primary" size="l" text={t('fasting-info.modal-cta-2')} onPress={close} />
          </View>
        </DSRow>
      }
    />
  );
}

const styles = StyleSheet.create({ buttons: { gap: DSGrid[16] }, button: { flex: 1 } });
