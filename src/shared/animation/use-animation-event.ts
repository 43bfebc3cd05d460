import { useCallback, useEffect, useRef } from 'react';

type AwaitedEvent = {
  name: string;
  /** Called once: when the animation raises the event, or after the limit (ms) at the latest. */
  onEvent: () => void;
  limit: number;
  /** The limit counts from when this turns true. */
  isAwaited?: boolean;
};

/** For screens that go on when an animation says so, and must go on without it too. Give the result to `onRiveEventReceived`. */
export function useAnimationEvent({ name, onEvent, limit, isAwaited = true }: AwaitedEvent) {
  const hasGoneOn = useRef(false);
  const latest = useRef(onEvent);
  useEffect(() => {
    latest.current = onEvent;
  });

  const goOn = useCallback(() => {
    if (hasGoneOn.current) return;
    hasGoneOn.current = true;
    latest.current();
  }, []);

  useEffect(() => {
    if (!isAwaited) return;
    const timer = setTimeout(goOn, limit);
    return () => clearTimeout(timer);
  }, [isAwaited, limit, goOn]);

  return (event: { name: string }) => {
    if (event.name === name) goOn();
  };
}
