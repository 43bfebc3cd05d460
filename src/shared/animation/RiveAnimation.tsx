import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { LumoInputs, type RiveModelNames, STATE_MACHINE } from './names';

export type RiveAnimationHandle = {
  fireState: (stateMachine: string, input: string) => void;
  /** Fires an input of the artboard nested at `path`. */
  fireStateAtPath: (input: string, path: string) => void;
  setInputState: (stateMachine: string, input: string, value: number) => void;
  play: () => void;
  pause: () => void;
};

export type RiveAnimationProps = {
  ref?: Ref<RiveAnimationHandle>;
  modelName: RiveModelNames;
  artboardName?: string;
  autoplay?: boolean;
  fit?: 'contain' | 'fitWidth';
  style?: StyleProp<ViewStyle>;
  onPlay?: () => void;
  onLoopEnd?: () => void;
  onStateChanged?: (stateMachine: string, state: string) => void;
  onRiveEventReceived?: (event: { name: string }) => void;
};

const EVENTS: Record<string, { name: string; after: number }> = {
  [LumoInputs.StartFootTap]: { name: 'foottapStarted', after: 200 },
  [LumoInputs.PlayJump]: { name: 'HighestPoint', after: 1600 },
};

export function RiveAnimation({ ref, autoplay = true, style, ...callbacks }: RiveAnimationProps) {
  const latest = useRef(callbacks);
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  useEffect(() => {
    latest.current = callbacks;
  });

  function fire(input: string) {
    latest.current.onStateChanged?.(STATE_MACHINE, input);
    const event = EVENTS[input];
    if (!event) return;
    const raise = () => latest.current.onRiveEventReceived?.({ name: event.name });
    timers.current.push(setTimeout(raise, event.after));
  }

  useImperativeHandle(ref, () => ({
    fireState: (_stateMachine, input) => fire(input),
    fireStateAtPath: (input) => fire(input),
    setInputState: (_stateMachine, input) => fire(input),
    play: () => latest.current.onPlay?.(),
    pause: () => undefined,
  }));

  useEffect(() => {
    if (autoplay) latest.current.onPlay?.();
    const pending = timers.current;
    return () => pending.forEach(clearTimeout);
  }, [autoplay]);

  return (
    <View style={[styles.frame, style]}>
      <View style={styles.face} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  face: { height: '60%', aspectRatio: 1, borderRadius: 999, backgroundColor: '#FFD84D' },
});
