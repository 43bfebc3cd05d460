/** Values of `program_state` in the analytics events of programme cards. */
export const ProgramState = { NotStarted: 'not_started', Started: 'started' } as const;

/** The achievement that a completion modal celebrates. */
export const ProgramCompletionType = {
  Learn: 'learn',
  Challenge: 'challenge',
  Level: 'level',
  Program: 'program',
} as const;
export type ProgramCompletionType = (typeof ProgramCompletionType)[keyof typeof ProgramCompletionType];

/**
 * For `useSelector`: keeps the first value, so that the component doesn't re-render when the programme
 * changes.
 */
export const skipRerender = () => true;
