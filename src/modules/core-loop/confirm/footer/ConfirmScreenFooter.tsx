import { DSButton } from 'design-system';

import { selectIsMealLoading } from '~/store/slices/core-loop';
import { useAppSelector } from '~/store/store';
import { t } from '~/translations/i18n';

import type { MealState } from '../meal-state/use-meal-state';
import { useIsUserOnboarding } from './use-is-user-onboarding';
import { useMealActions } from './use-meal-actions';

interface Props {
  mealState: MealState;
  /** Runs once the meal is logged. */
  onConfirmPressed?: () => void;
  /** Hears when the logging begins and ends. */
  onLogging?: (isLogging: boolean) => void;
}

/** The one way on from the meal: to log it, or, when nothing was found in its photo, to look once more. */
export function ConfirmScreenFooter({ mealState, onConfirmPressed, onLogging }: Props) {
  const { onConfirm, onRetry } = useMealActions(mealState, onConfirmPressed);
  const isMealLoading = useAppSelector(selectIsMealLoading);
  const isOnboarding = useIsUserOnboarding();
  const { meal, mealExistsWithServings, isMealNotIdentified } = mealState;
  if (isMealLoading || !meal) return null;

  if (!mealExistsWithServings && !isMealNotIdentified) {
    return (
      <DSButton
        key="retry"
        variant="primary"
        size="xl"
        text={t('meal-confirmation-screen.retry')}
        onPress={onRetry}
      />
    );
  }
  const log = async () => {
    onLogging?.(true);
    await onConfirm(isOnboarding ? 'Continue' : 'Log');
    onLogging?.(false);
  };
  return (
    <DSButton
      key="log"
      variant="primary"
      size="xl"
      text={t(isOnboarding ? 'meal-confirmation-screen.cta-onboarding' : 'meal-confirmation-screen.cta')}
      onPress={log}
    />
  );
}
