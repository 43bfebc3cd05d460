import { useCallback } from 'react';

import { useAppModal } from '~/shared/app-modal/AppModalProvider';
import { useAppNavigation } from '~/utils/navigation';

/**
 * Returns a function to call before a meal opens another screen. If the meal is in the app's modal, this
 * replaces the modal with the screen of the meal.
 */
export function usePushConfirmScreen(isInModal: boolean) {
  const navigation = useAppNavigation();
  const { closeModal } = useAppModal();
  return useCallback(() => {
    if (!isInModal) return;
    closeModal();
    navigation.navigate('Confirm');
  }, [isInModal, closeModal, navigation]);
}
