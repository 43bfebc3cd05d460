import { useEffect } from 'react';

/** The browser forgets the wish each time that the page is hidden, so it is told again. */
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
