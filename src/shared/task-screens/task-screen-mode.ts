/** How the screen of a task shows itself. The numbers stand in links. */
export const TaskScreenMode = {
  /** Due, and to be done here. */
  Incomplete: 1,
  Completed: 2,
  /** Of a later day: there to be read. */
  Preview: 3,
} as const;
export type TaskScreenMode = (typeof TaskScreenMode)[keyof typeof TaskScreenMode];
