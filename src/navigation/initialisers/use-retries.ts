import { useEffect } from 'react';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { onConnected } from '~/platform/connection/on-connected';
import { repeatFailedQueries } from '~/services/base/repeat-failed-queries';
import { useAppDispatch } from '~/store/store';
import { navigationRef } from '~/utils/navigation';
import { retryFailed, onRetry } from 'design-system/base/second-chance';

/**
 * Repeats failed requests when the network is back, and when the member returns to the app or changes the
 * screen.
 */
export function useRetries() {
  const dispatch = useAppDispatch();
  useEffect(() => onRetry(() => dispatch(repeatFailedQueries())), [dispatch]);

  useAppStateEffect({ onForeground: retryFailed });
  useEffect(() => onConnected(retryFailed), []);
  useEffect(() => {
    let shown = navigationRef.getCurrentRoute()?.key;
    return navigationRef.addListener('state', () => {
      const key = navigationRef.getCurrentRoute()?.key;
      if (key === shown) return;
      shown = key;
      retryFailed();
    });
  }, []);
}
