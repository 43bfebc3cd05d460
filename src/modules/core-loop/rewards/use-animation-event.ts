import { useEffect, useEffectEvent, useRef } from 'react';

interface AwaitedEvent {
  name: string;
  /** Called once: on the event, or after `limit` milliseconds if that is earlier. */
  onEvent: () => void;
  limit: number;
  /** `limit` counts from the moment when this turns true. Default: true. */
  isAwaited?: boolean;
}

/**
 * Waits for an event of an animation, but only for a limited time in case it never comes. Pass the returned
 * function to `onRiveEventReceived`.
 */
export function useAnimationEvent({ name, onEvent, limit, isAwaited = true }: AwaitedEvent) {
  const hasGoneOn = useRef(false);
  const goOn = () => {
    if (hasGoneOn.current) return;
    hasGoneOn.current = true;
    onEvent();
  };
  const goOnWithoutEvent = useEffectEvent(goOn);

  useEffect(() => {
    if (!isAwaited) return;
    const timer = setTimeout(() => goOnWithoutEvent(), limit);
    return () => clearTimeout(timer);
  }, [isAwaited, limit]);

  return (event: { name: string }) => {
    if (event.name === name) goOn();
  };
}
