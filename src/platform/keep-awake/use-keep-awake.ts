import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useEffect, useId } from 'react';

/** Keeps the screen on while `isAwake` is true. */
export function useKeepAwake(isAwake: boolean) {
  const tag = useId();
  useEffect(() => {
    if (!isAwake) return undefined;
    void activateKeepAwakeAsync(tag).catch(() => undefined);
    return () => void deactivateKeepAwake(tag).catch(() => undefined);
  }, [isAwake, tag]);
}
