import { useCallback, useEffect, useRef, useState } from 'react';

import { afterInteractions } from '~/platform/deferred-work';

import { useIsMounted } from './use-is-mounted';

/** If the handler fails, the button stops being busy, too. The error isn't caught. */
export type PressHandler = () => unknown;

/**
 * Makes a button busy from the press until the handler has settled and screen transitions have ended. Ignores
 * further presses in the meantime.
 */
export function useBusyPress(onPress: PressHandler | undefined) {
  const [isBusy, setIsBusy] = useState(false);
  // A ref, because a second tap can come before the busy state is rendered.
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
