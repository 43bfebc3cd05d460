/** How the screen of a task opens. Deep links contain these numbers: don't change them. */
export const TaskScreenMode = {
  /** The member can do the task now. */
  Incomplete: 1,
  Completed: 2,
  /** The task's day hasn't come. The member can only read the instructions. */
  Preview: 3,
} as const;
export type TaskScreenMode = (typeof TaskScreenMode)[keyof typeof TaskScreenMode];
