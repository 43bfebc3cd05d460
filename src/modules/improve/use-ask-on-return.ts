import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { useAppNavigation } from '~/utils/navigation';

/** Asks again whenever the member comes back, to the tab or to the app: they may have gone on with another phone. */
export function useAskOnReturn(ask: (() => unknown) | undefined) {
  const { isFocused } = useAppNavigation();
  useFocusEffect(useCallback(() => void ask?.(), [ask]));
  useAppStateEffect({ onForeground: () => (isFocused() ? void ask?.() : undefined) });
}
