import { useCallback, useEffect, useState } from 'react';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';

export type PermissionStatus = 'granted' | 'denied' | 'undetermined';

interface Permission<Status> {
  read: () => Promise<Status>;
  ask: () => Promise<Status>;
}

/**
 * Returns the status of a permission, and a function that asks for it. The status is `undefined` at first. It
 * is read again whenever the app comes to the foreground, because the member may have changed it in the
 * phone's settings.
 */
export function usePermission<Status extends string = PermissionStatus>({ read, ask }: Permission<Status>) {
  const [status, setStatus] = useState<Status>();
  const refresh = useCallback(() => void read().then(setStatus), [read]);
  useEffect(refresh, [refresh]);
  useAppStateEffect({ onForeground: refresh });

  const request = useCallback(async () => {
    const answer = await ask();
    setStatus(answer);
    return answer;
  }, [ask]);
  return { status, request };
}
