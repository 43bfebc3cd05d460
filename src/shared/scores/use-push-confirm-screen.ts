import { useCallback } from 'react';

import { useAppModal } from '~/shared/app-modal/AppModalProvider';
import { useAppNavigation } from '~/utils/navigation';

/** What a meal inside the app's modal does before it leads on: the modal makes way for the screen of that meal. */
export function usePushConfirmScreen(isInModal: boolean) {
  const navigation = useAppNavigation();
  const { closeModal } = useAppModal();
  return useCallback(() => {
    if (!isInModal) return;
    closeModal();
    navigation.navigate('Confirm');
  }, [isInModal, closeModal, navigation]);
}
