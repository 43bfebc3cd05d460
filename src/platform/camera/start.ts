/** The start of a camera, which a photo waits for. */
export function createStart() {
  let finish = () => undefined as void;
  const isDone = new Promise<void>((resolve) => {
    finish = resolve;
  });
  return { isDone, finish };
}
