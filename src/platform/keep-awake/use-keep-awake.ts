import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useEffect, useId } from 'react';

/** Keeps the screen lit while it is asked to, for those who watch without touching. */
export function useKeepAwake(isAwake: boolean) {
  const tag = useId();
  useEffect(() => {
    if (!isAwake) return undefined;
    void activateKeepAwakeAsync(tag).catch(() => undefined);
    return () => void deactivateKeepAwake(tag).catch(() => undefined);
  }, [isAwake, tag]);
}
