/** Whether a value isn't `null` or `undefined`. 0, `false` and the empty string aren't empty. */
export const notEmpty = <Value>(value: Value | null | undefined): value is Value =>
  value !== null && value !== undefined;
