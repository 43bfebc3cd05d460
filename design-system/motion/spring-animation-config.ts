/**
 * For parts of a list that open and close. Durations are in milliseconds. With this damping, the spring
 * doesn't bounce.
 */
export const SpringAnimationConfig = {
  create: { springDamping: 1, duration: 500 },
  update: { springDamping: 1, duration: 500 },
  delete: { springDamping: 1, duration: 400 },
} as const;
