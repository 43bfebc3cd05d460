/** The player tells by its state that a film can't be loaded. */
const hasFailedFilm = () => [...document.querySelectorAll('video')].some(({ error }) => error);

const ignore = (event: PromiseRejectionEvent) => {
  const { name, message } = (event.reason ?? {}) as Partial<DOMException>;
  const isLeft = name === 'AbortError' && message?.includes('play()');
  if (isLeft || (name === 'NotSupportedError' && hasFailedFilm())) event.preventDefault();
};

/** Browsers report a film that never began to play as a failure, and the player hands that on to nobody. */
export function ignoreInterruptedPlay() {
  // The same listener is added once, however often it is given.
  window.addEventListener('unhandledrejection', ignore);
}
