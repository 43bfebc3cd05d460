import { useEffect, useRef } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

interface AppStateCallbacks {
  onForeground?: () => void;
  onBackground?: () => void;
  onChange?: (previous: AppStateStatus, next: AppStateStatus) => void;
}

/** Calls back when the app comes to the foreground or leaves it, while the caller is mounted. */
export function useAppStateEffect(callbacks: AppStateCallbacks) {
  const latest = useRef(callbacks);
  useEffect(() => {
    latest.current = callbacks;
  });

  useEffect(() => {
    let previous = AppState.currentState;
    const subscription = AppState.addEventListener('change', (next) => {
      const { onForeground, onBackground, onChange } = latest.current;
      const before = previous;
      previous = next;
      if (before !== 'active' && next === 'active') onForeground?.();
      else if (before === 'active' && (next === 'inactive' || next === 'background')) onBackground?.();
      onChange?.(before, next);
    });
    return () => subscription.remove();
  }, []);
}
