import { useEffect, useEffectEvent, useRef } from 'react';

interface AwaitedEvent {
  name: string;
  /** Called once: when the animation raises the event, or after the limit (ms) at the latest. */
  onEvent: () => void;
  limit: number;
  /** The limit counts from when this turns true. */
  isAwaited?: boolean;
}

/** For screens that go on when an animation says so, and must go on without it too. Give the result to `onRiveEventReceived`. */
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
