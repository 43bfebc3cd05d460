import { useEffect } from 'react';

/**
 * Keeps the screen on while `isAwake` is true. Browsers stop doing so when the page is hidden, so this asks
 * again when it is visible.
 */
export function useKeepAwake(isAwake: boolean) {
  useEffect(() => {
    if (!isAwake || !navigator.wakeLock) return undefined;
    let isOver = false;
    let lock: WakeLockSentinel | undefined;

    const hold = async () => {
      if (document.visibilityState !== 'visible') return;
      const held = await navigator.wakeLock.request('screen');
      if (isOver) await held.release();
      else lock = held;
    };
    const holdIfAllowed = () => void hold().catch(() => undefined);

    holdIfAllowed();
    document.addEventListener('visibilitychange', holdIfAllowed);
    return () => {
      isOver = true;
      document.removeEventListener('visibilitychange', holdIfAllowed);
      void lock?.release();
    };
  }, [isAwake]);
}
