/**
 * Tasks that could disturb an animation wait here until it has ended. Screen transitions report themselves
 * with `startInteraction`. If the end is never reported, tasks wait for this many milliseconds at most.
 */
const LONGEST_INTERACTION = 1000;

// In milliseconds, about two frames. A screen transition begins only after the press that opens the screen,
// so new tasks wait this long for it.
const TIME_TO_BEGIN = 32;

interface Task {
  run: () => void;
  hasLeftTimeToBegin: boolean;
}

const running = new Set<symbol>();
/** Oldest first. */
const waiting = new Set<Task>();

function runNext() {
  const [next] = waiting;
  if (!next?.hasLeftTimeToBegin || running.size > 0) return;
  waiting.delete(next);
  setTimeout(runNext);
  next.run();
}

/** Reports that an animation has started. Returns a function that reports its end. */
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

/**
 * Runs the task once no animation is running and all earlier tasks have run. Returns a function that cancels
 * it.
 */
export function afterInteractions(run: () => void) {
  const task: Task = { run, hasLeftTimeToBegin: false };
  waiting.add(task);
  setTimeout(() => {
    task.hasLeftTimeToBegin = true;
    runNext();
  }, TIME_TO_BEGIN);
  return () => void waiting.delete(task);
}
