import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type ArtboardName, type RiveModelNames, STATE_MACHINE } from './names';
import { createPlayback, type Playback, type Stage as StageHandle } from './playback';
import { Stage } from './Stage';
import { useArtboard } from './use-artboard';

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
  artboardName?: ArtboardName;
  autoplay?: boolean;
  /** Show all of the artboard, or make it as wide as the view. */
  fit?: 'contain' | 'fitWidth';
  style?: StyleProp<ViewStyle>;
  onPlay?: () => void;
  onLoopEnd?: () => void;
  onStateChanged?: (stateMachine: string, state: string) => void;
  onRiveEventReceived?: (event: { name: string }) => void;
};

/** Plays a drawn animation by name. It is a picture only: touches go through it, and screen readers pass it by. */
export function RiveAnimation(props: RiveAnimationProps) {
  const { ref, modelName, artboardName = 'Artboard', autoplay = true, fit = 'contain', style } = props;
  const artboard = useArtboard(modelName, artboardName);
  const stage = useRef<StageHandle>(null);
  const playback = useRef<Playback>(null);
  const early = useRef<((playback: Playback) => void)[]>([]);
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });

  useImperativeHandle(ref, () => {
    // What is asked before the drawing has arrived is done as soon as it has.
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
      onPlay: () => latest.current.onPlay?.(),
      onLoopEnd: () => latest.current.onLoopEnd?.(),
      onStateChanged: (state) => latest.current.onStateChanged?.(STATE_MACHINE, state),
      onEvent: (name) => latest.current.onRiveEventReceived?.({ name }),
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
