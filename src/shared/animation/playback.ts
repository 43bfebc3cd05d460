import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

import type { Clip, Drawing, Values } from './drawing';
import { standStill } from './motion';

/** Draws the clips. Phones and browsers have their own implementation. */
export interface Stage {
  /** Starts a clip. `reached` is how long the previous clip has run, in milliseconds. */
  play: (clip: Clip, reached: number) => void;
  pause: () => void;
  resume: (reached: number) => void;
}

export interface Watcher {
  onPlay: () => void;
  onLoopEnd: () => void;
  onStateChanged: (state: string) => void;
  onEvent: (name: string) => void;
}

export type Playback = ReturnType<typeof createPlayback>;

/**
 * Plays the clips of a drawing and fires its events. Timers decide when, so events don't depend on rendering.
 */
export function createPlayback({ clips, inputs, idle }: Drawing, stage: Stage, watcher: Watcher) {
  const values: Values = {};
  let isPlaying = false;
  let state: string | undefined;
  let clip: Clip | undefined;
  let events: [at: number, name: string][] = [];
  let startedAt = 0;
  let pausedAt = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const reached = () => performance.now() - startedAt;

  /** Starts a clip. A clip that repeats fires its events only in the first round. */
  function begin(name: string, isNextRound = false) {
    const source = clips[name];
    if (!source) return;
    const cutShort = events;
    const isNewState = name !== state;
    state = name;
    clip = typeof source === 'function' ? source(values) : source;
    const news = isNextRound ? {} : (clip.events ?? {});
    events = Object.entries(news).map(([at, event]) => [Number(at), event]);
    stage.play(prefersReducedMotion() ? standStill(clip) : clip, reached());
    startedAt = performance.now();
    waitForNext();
    if (isNewState) watcher.onStateChanged(name);
    fireRemainingEvents(cutShort);
  }

  function waitForNext() {
    clearTimeout(timer);
    if (clip) timer = setTimeout(arrive, (events[0]?.[0] ?? clip.lasts) - reached());
  }

  function arrive() {
    const event = events.shift();
    if (event) {
      waitForNext();
      watcher.onEvent(event[1]);
      return;
    }
    const next = clip?.next;
    const isLoop = next === state;
    clip = undefined;
    if (next) begin(next, isLoop);
    if (isLoop) watcher.onLoopEnd();
  }

  /**
   * Fires the remaining events of a clip that was interrupted, because a screen may wait for them. Haptic
   * events are dropped.
   */
  function fireRemainingEvents(cutShort: typeof events) {
    for (const [, name] of cutShort) if (!name.startsWith('haptic')) watcher.onEvent(name);
  }

  function play() {
    if (!isPlaying) {
      isPlaying = true;
      if (clip) {
        startedAt += performance.now() - pausedAt;
        stage.resume(reached());
        waitForNext();
      } else if (idle) begin(idle);
    }
    watcher.onPlay();
  }

  function pause() {
    if (!isPlaying) return;
    isPlaying = false;
    pausedAt = performance.now();
    clearTimeout(timer);
    stage.pause();
  }

  function fire(input: string) {
    const name = inputs[input];
    if (!name) return;
    if (!isPlaying) play();
    begin(name);
  }

  /**
   * Sets a number and starts the clip of this input. If that clip is already running with the same number, it
   * doesn't restart.
   */
  function set(input: string, value: number) {
    const isShown = values[input] === value && clip !== undefined && state === inputs[input];
    values[input] = value;
    if (!isShown) fire(input);
  }

  function end() {
    clearTimeout(timer);
    fireRemainingEvents(events.splice(0));
  }

  return { play, pause, fire, set, end };
}
