/** The start of a camera, which a photo waits for. */
export function createStart() {
  let finish = () => undefined as void;
  let fail = (_cause: unknown) => undefined as void;
  const isDone = new Promise<void>((resolve, reject) => {
    finish = resolve;
    fail = reject;
  });
  // Mostly no photo waits for it.
  isDone.catch(() => undefined);
  return { isDone, finish, fail };
}
