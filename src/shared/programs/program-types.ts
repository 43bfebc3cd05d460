export const ProgramState = { NotStarted: 'not_started', Started: 'started' } as const;

/** The achievement that a completion modal celebrates. */
export const ProgramCompletionType = {
  Learn: 'learn',
  Challenge: 'challenge',
  Level: 'level',
  Program: 'program',
} as const;

/**
 * For `useSelector`: keeps the first value, so that the component doesn't re-render when the programme
 * changes.
 */
export const skipRerender = () => true;
