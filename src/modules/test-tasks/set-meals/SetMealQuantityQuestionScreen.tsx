import { useState } from 'react';

import { useDiscardAlert } from '~/shared/dialogs/use-discard-alert';
import { getSetMealString } from '~/shared/test-programme/set-meals/set-meal-texts';
import { useSetMealDetails, useSetMealType } from './use-set-meal-details';
import '~/translations/en/set-meals';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { SetMealQuestion } from './SetMealQuestion';
import { useRestOfFast } from './use-rest-of-fast';
import { useSaveSetMealAnswer } from './use-save-set-meal-answer';

/** Asks whether all of the set meal was eaten. */
export function SetMealQuantityQuestionScreen() {
  const navigation = useAppNavigation();
  const setMealType = useSetMealType();
  const { isCookiesSetMeal } = useSetMealDetails();
  const [chosen, setChosen] = useState<'all' | 'less'>();
  const saveAnswer = useSaveSetMealAnswer();
  // If the fast is already over, skips the film, which tells members to fast.
  const { isOver } = useRestOfFast();
  const askToLeave = useDiscardAlert(navigation.goBack);
  const confirm = () =>
    chosen === 'all'
      ? saveAnswer({ setMealQuantityEaten: 1 }, () =>
          navigation.push(isOver ? 'SetMealFastingInfo' : 'SetMealVideo'),
        )
      : navigation.push('SetMealQuantityWarning');
  return (
    <SetMealQuestion
      miniTitle={t('set-meals.amount-eaten')}
      title={
        isCookiesSetMeal
          ? t('set-meals.cookies.did-you-finish-title')
          : t('set-meals.did-you-finish-title', { type: getSetMealString(setMealType).toLowerCase() })
      }
      body={t('set-meals.did-you-finish-body')}
      answers={[
        { value: 'all', text: t('set-meals.quantity-yes-ate-all') },
        { value: 'less', text: t('set-meals.quantity-no-adjust') },
      ]}
      chosen={chosen}
      onChoose={setChosen}
      confirmText={t(chosen === 'less' ? 'set-meals.adjust-quantity' : 'set-meals.confirm-amount')}
      onConfirm={confirm}
      onBack={chosen === 'all' ? askToLeave : navigation.goBack}
    />
  );
}
