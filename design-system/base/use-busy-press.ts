import { useCallback, useEffect, useRef, useState } from 'react';

import { afterInteractions } from '~/platform/deferred-work';

import { useIsMounted } from './use-is-mounted';

/** A handler's failure is its own: it isn't caught here, and ends the busy time like a success. */
export type PressHandler = () => unknown;

/**
 * The rule of every button whose work may take time: busy from the press until the handler has settled
 * and whatever it set in motion has come to rest. Presses in between do nothing.
 */
export function useBusyPress(onPress: PressHandler | undefined) {
  const [isBusy, setIsBusy] = useState(false);
  // A second tap can come before the busy state is drawn.
  const isTaken = useRef(false);
  const cancelEnd = useRef<() => void>(undefined);
  const isMounted = useIsMounted();

  useEffect(() => () => cancelEnd.current?.(), []);

  const press = useCallback(async () => {
    if (isTaken.current) return;
    isTaken.current = true;
    setIsBusy(true);
    try {
      await onPress?.();
    } finally {
      if (isMounted()) {
        cancelEnd.current = afterInteractions(() => {
          isTaken.current = false;
          setIsBusy(false);
        });
      }
    }
  }, [onPress, isMounted]);

  return { isBusy, press };
}
