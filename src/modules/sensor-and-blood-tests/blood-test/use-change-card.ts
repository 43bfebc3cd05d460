import { useState } from 'react';

import type { BloodSpotCard } from '~/domain/test-programme/blood-tests-of-day';
import { useMessage } from '~/shared/messages/use-message';
import '~/translations/en/blood-test-task';
import '~/translations/en/task-screens';
import { t } from '~/translations/i18n';
import type { TranslationKey } from '~/translations/types';
import { useAppNavigation } from '~/utils/navigation';

/**
 * Returns a function that sends a change to a logged blood test, and then returns to the test. The function
 * resolves to false if the change can't be saved.
 */
export function useChangeCard() {
  const navigation = useAppNavigation();
  const { showToast } = useMessage();
  const [isBusy, setIsBusy] = useState(false);
  const say = (body: string) => showToast(body);

  const changeCard = async (send: () => Promise<BloodSpotCard>, failure: TranslationKey) => {
    setIsBusy(true);
    say(t('blood-test-task.please-wait'));
    try {
      const existingBloodSpotCard = await send();
      say(t('task-time-measurement.snackbar-task-updated'));
      navigation.popTo('DoYourBloodTest', { existingBloodSpotCard });
      return true;
    } catch (cause) {
      say(typeof cause === 'string' ? cause : t(failure));
      return false;
    } finally {
      setIsBusy(false);
    }
  };
  return { isBusy, changeCard };
}
