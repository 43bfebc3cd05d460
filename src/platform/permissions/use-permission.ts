import { useCallback, useEffect, useState } from 'react';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';

export type PermissionStatus = 'granted' | 'denied' | 'undetermined';

interface Permission {
  read: () => Promise<PermissionStatus>;
  ask: () => Promise<PermissionStatus>;
}

/** What the member allows, not yet known at first. It follows what they change in the phone's settings. */
export function usePermission({ read, ask }: Permission) {
  const [status, setStatus] = useState<PermissionStatus>();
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
