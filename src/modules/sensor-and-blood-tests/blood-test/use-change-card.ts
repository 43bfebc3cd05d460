import { useState } from 'react';

import type { BloodSpotCard } from '~/domain/test-programme/blood-tests-of-day';
import { useMessage } from '~/shared/messages/use-message';
import '~/translations/en/blood-test-task';
import '~/translations/en/task-screens';
import { t } from '~/translations/i18n';
import type { TranslationKey } from '~/translations/types';
import { useAppNavigation } from '~/utils/navigation';

/** Sends a change of a logged test, and goes back to the test once it is stored. Gives false when it isn't. */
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
