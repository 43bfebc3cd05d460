import { useEffect, useEffectEvent, useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { STATE_MACHINE, type ArtboardName, type RiveModelNames } from './names';
import { createPlayback, type Playback, type Stage as StageHandle } from './playback';
import { Stage } from './Stage';
import { useArtboard } from './use-artboard';

export interface RiveAnimationHandle {
  fireState: (stateMachine: string, input: string) => void;
  /** Same as `fireState`: `path` is ignored. */
  fireStateAtPath: (input: string, path: string) => void;
  setInputState: (stateMachine: string, input: string, value: number) => void;
  play: () => void;
  pause: () => void;
}

export interface RiveAnimationProps {
  ref?: Ref<RiveAnimationHandle>;
  modelName: RiveModelNames;
  artboardName?: ArtboardName;
  autoplay?: boolean;
  /** `contain` shows the whole artboard. `fitWidth` makes it as wide as the view. */
  fit?: 'contain' | 'fitWidth';
  style?: StyleProp<ViewStyle>;
  onPlay?: () => void;
  onLoopEnd?: () => void;
  onStateChanged?: (stateMachine: string, state: string) => void;
  onRiveEventReceived?: (event: { name: string }) => void;
}

/** Plays the animation of an artboard. Takes no touches and is hidden from screen readers. */
export function RiveAnimation(props: RiveAnimationProps) {
  const { ref, modelName, artboardName = 'Artboard', autoplay = true, fit = 'contain', style } = props;
  const artboard = useArtboard(modelName, artboardName);
  const stage = useRef<StageHandle>(null);
  const playback = useRef<Playback>(null);
  const early = useRef<((playback: Playback) => void)[]>([]);
  const listeners = useEffectEvent(() => props);

  useImperativeHandle(ref, () => {
    // Until the drawing has loaded, calls wait in `early`.
    const ask = (order: (playback: Playback) => void) =>
      playback.current ? order(playback.current) : void early.current.push(order);
    return {
      fireState: (_stateMachine, input) => ask(({ fire }) => fire(input)),
      fireStateAtPath: (input) => ask(({ fire }) => fire(input)),
      setInputState: (_stateMachine, input, value) => ask(({ set }) => set(input, value)),
      play: () => ask(({ play }) => play()),
      pause: () => ask(({ pause }) => pause()),
    };
  }, []);

  useEffect(() => {
    if (!artboard || !stage.current) return;
    const current = createPlayback(artboard.drawing, stage.current, {
      onPlay: () => listeners().onPlay?.(),
      onLoopEnd: () => listeners().onLoopEnd?.(),
      onStateChanged: (state) => listeners().onStateChanged?.(STATE_MACHINE, state),
      onEvent: (name) => listeners().onRiveEventReceived?.({ name }),
    });
    playback.current = current;
    if (autoplay) current.play();
    early.current.splice(0).forEach((order) => order(current));
    return () => {
      playback.current = null;
      current.end();
    };
  }, [artboard, autoplay]);

  return (
    <View style={[style, styles.picture]} aria-hidden>
      {artboard && <Stage key={artboardName} ref={stage} artboard={artboard} fit={fit} />}
    </View>
  );
}

const styles = StyleSheet.create({ picture: { pointerEvents: 'none' } });
