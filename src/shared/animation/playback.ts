import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

import type { Clip, Drawing, Values } from './drawing';
import { standStill } from './motion';

/** What draws the clips, on the phone or in the browser. */
export interface Stage {
  /** Begins a clip; the one before it had come this far (ms). */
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

/** Leads a drawing from clip to clip and tells what happens, by the clock: no event depends on what is drawn. */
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

  /** A clip that goes around tells its events the first time only. */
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
    tellNow(cutShort);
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

  /** Whoever waits for an event of a clip that is cut short gets it at once; the phone's pulses are dropped. */
  function tellNow(cutShort: typeof events) {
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

  /** A number that starts a clip doesn't start it over while it runs. */
  function set(input: string, value: number) {
    const isShown = values[input] === value && clip !== undefined && state === inputs[input];
    values[input] = value;
    if (!isShown) fire(input);
  }

  function end() {
    clearTimeout(timer);
    tellNow(events.splice(0));
  }

  return { play, pause, fire, set, end };
}
