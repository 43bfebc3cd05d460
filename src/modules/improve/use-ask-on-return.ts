import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { useAppNavigation } from '~/utils/navigation';

/**
 * Calls `ask` when the member comes to the screen or returns to the app. The data may have changed on another
 * phone.
 */
export function useAskOnReturn(ask: (() => unknown) | undefined) {
  const { isFocused } = useAppNavigation();
  useFocusEffect(useCallback(() => void ask?.(), [ask]));
  useAppStateEffect({ onForeground: () => (isFocused() ? void ask?.() : undefined) });
}
