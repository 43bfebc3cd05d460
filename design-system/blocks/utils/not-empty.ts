/** For filtering lists: 0, false and the empty text are values like others. */
export const notEmpty = <Value>(value: Value | null | undefined): value is Value =>
  value !== null && value !== undefined;
