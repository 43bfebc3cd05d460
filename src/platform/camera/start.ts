/** Returns a promise that a photo can wait for while the camera starts, and the functions that settle it. */
export function createStart() {
  let finish = () => undefined as void;
  let fail = (_cause: unknown) => undefined as void;
  const isDone = new Promise<void>((resolve, reject) => {
    finish = resolve;
    fail = reject;
  });
  // Avoids an unhandled rejection if the camera fails to start and no photo is waiting for it.
  isDone.catch(() => undefined);
  return { isDone, finish, fail };
}
