import { useEffect, useEffectEvent } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

interface AppStateCallbacks {
  onForeground?: () => void;
  onBackground?: () => void;
  onChange?: (previous: AppStateStatus, next: AppStateStatus) => void;
}

/**
 * Calls `onForeground` and `onBackground` when the app comes to the foreground or leaves it. Calls `onChange`
 * after every change of state.
 */
export function useAppStateEffect({ onForeground, onBackground, onChange }: AppStateCallbacks) {
  const tellChange = useEffectEvent((before: AppStateStatus, next: AppStateStatus) => {
    if (before !== 'active' && next === 'active') onForeground?.();
    else if (before === 'active' && (next === 'inactive' || next === 'background')) onBackground?.();
    onChange?.(before, next);
  });

  useEffect(() => {
    let previous = AppState.currentState;
    const subscription = AppState.addEventListener('change', (next) => {
      const before = previous;
      previous = next;
      tellChange(before, next);
    });
    return () => subscription.remove();
  }, []);
}
