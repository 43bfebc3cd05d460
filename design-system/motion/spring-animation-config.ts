/** How long what opens and closes within a list takes: a spring that comes to rest without swinging. */
export const SpringAnimationConfig = {
  create: { springDamping: 1, duration: 500 },
  update: { springDamping: 1, duration: 500 },
  delete: { springDamping: 1, duration: 400 },
} as const;
