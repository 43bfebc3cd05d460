export const ProgramState = { NotStarted: 'not_started', Started: 'started' } as const;

/** What a completion modal celebrates. */
export const ProgramCompletionType = {
  Learn: 'learn',
  Challenge: 'challenge',
  Level: 'level',
  Program: 'program',
} as const;

/** For what is read once, and isn't drawn anew while the programme goes on behind it. */
export const skipRerender = () => true;
