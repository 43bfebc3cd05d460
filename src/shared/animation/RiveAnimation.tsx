import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { lumoArtboards } from './lumo/lumo';
import { type LumoArtboardNames, type RiveModelNames, STATE_MACHINE } from './names';
import { createPlayback, type Playback, type Stage as StageHandle } from './playback';
import { Stage } from './Stage';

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

export function RiveAnimation({
  ref,
  artboardName = 'Artboard',
  autoplay = true,
  fit = 'contain',
  style,
  ...callbacks
}: RiveAnimationProps) {
  const latest = useRef(callbacks);
  const stage = useRef<StageHandle>(null);
  const playback = useRef<Playback>(null);
  const artboard = lumoArtboards[artboardName as LumoArtboardNames];
  useEffect(() => {
    latest.current = callbacks;
  });

  useImperativeHandle(ref, () => ({
    fireState: (_stateMachine, input) => playback.current?.fire(input),
    fireStateAtPath: (input) => playback.current?.fire(input),
    setInputState: (_stateMachine, input, value) => playback.current?.set(input, value),
    play: () => playback.current?.play(),
    pause: () => playback.current?.pause(),
  }));

  useEffect(() => {
    if (!stage.current) return;
    const current = createPlayback(artboard.drawing, stage.current, {
      onPlay: () => latest.current.onPlay?.(),
      onLoopEnd: () => latest.current.onLoopEnd?.(),
      onStateChanged: (state) => latest.current.onStateChanged?.(STATE_MACHINE, state),
      onEvent: (name) => latest.current.onRiveEventReceived?.({ name }),
    });
    playback.current = current;
    if (autoplay) current.play();
    return () => current.end();
  }, [artboard, autoplay]);

  return (
    <View style={[style, styles.picture]} aria-hidden>
      <Stage ref={stage} artboard={artboard} fit={fit} />
    </View>
  );
}

const styles = StyleSheet.create({ picture: { pointerEvents: 'none' } });
