/**
 * Work that must not disturb what moves on screen waits here until nothing does. Whoever moves things
 * (a screen transition, a sheet) reports it; one that never reports its end holds nobody up for long.
 */
const LONGEST_INTERACTION = 1000;

// A press handler that opens a screen has settled before the transition begins: that takes two frames.
const TIME_TO_BEGIN = 32;

const running = new Set<symbol>();
const waiting = new Set<() => void>();

/** Reports that something began to move; returns how to report that it has come to rest. */
export function startInteraction() {
  const interaction = Symbol('interaction');
  const end = () => {
    clearTimeout(limit);
    running.delete(interaction);
    if (running.size === 0) for (const resume of waiting) resume();
  };
  const limit = setTimeout(end, LONGEST_INTERACTION);
  running.add(interaction);
  return end;
}

/** Runs the task once nothing moves; returns how to cancel it. */
export function afterInteractions(task: () => void) {
  let timer = setTimeout(runWhenStill, TIME_TO_BEGIN);

  function runWhenStill() {
    if (running.size > 0) waiting.add(resume);
    else task();
  }
  function resume() {
    waiting.delete(resume);
    timer = setTimeout(runWhenStill);
  }

  return () => {
    clearTimeout(timer);
    waiting.delete(resume);
  };
}
