import { useCallback, useEffect, useState } from 'react';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';

export type PermissionStatus = 'granted' | 'denied' | 'undetermined';

interface Permission<Status> {
  read: () => Promise<Status>;
  ask: () => Promise<Status>;
}

/** What the member allows, not yet known at first. It follows what they change in the phone's settings. */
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
