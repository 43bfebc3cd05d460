/**
 * Work that must not disturb what moves on screen waits here until nothing does. Whoever moves things
 * (a screen transition, a sheet) reports it; one that never reports its end holds nobody up for long.
 */
const LONGEST_INTERACTION = 1000;

// A press handler that opens a screen has settled before the transition begins: that takes two frames.
const TIME_TO_BEGIN = 32;

interface Task {
  run: () => void;
  hasLeftTimeToBegin: boolean;
}

const running = new Set<symbol>();
/** In the order in which they were given. */
const waiting = new Set<Task>();

function runNext() {
  const [next] = waiting;
  if (!next?.hasLeftTimeToBegin || running.size > 0) return;
  waiting.delete(next);
  setTimeout(runNext);
  next.run();
}

/** Reports that something began to move; returns how to report that it has come to rest. */
export function startInteraction() {
  const interaction = Symbol('interaction');
  const end = () => {
    clearTimeout(limit);
    running.delete(interaction);
    setTimeout(runNext);
  };
  const limit = setTimeout(end, LONGEST_INTERACTION);
  running.add(interaction);
  return end;
}

/** Runs the task once nothing moves, after those given before; returns how to cancel it. */
export function afterInteractions(run: () => void) {
  const task: Task = { run, hasLeftTimeToBegin: false };
  waiting.add(task);
  setTimeout(() => {
    task.hasLeftTimeToBegin = true;
    runNext();
  }, TIME_TO_BEGIN);
  return () => void waiting.delete(task);
}
