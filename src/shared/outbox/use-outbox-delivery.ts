import { useEffect } from 'react';

import { onConnected } from '~/platform/connection/on-connected';
import { useAppDispatch } from '~/store/store';

import { deliverOutbox } from './outbox';

/** Sends the answers in the outbox when the app starts, and whenever the network is back. */
export function useOutboxDelivery(username: string | undefined) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!username) return;
    const deliver = () => dispatch(deliverOutbox(username));
    deliver();
    return onConnected(deliver);
  }, [dispatch, username]);
}
