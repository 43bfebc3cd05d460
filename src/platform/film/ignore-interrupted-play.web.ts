/** Whether a film on the page couldn't be loaded. The player's `status` already reports this. */
const hasFailedFilm = () => [...document.querySelectorAll('video')].some(({ error }) => error);

const ignore = (event: PromiseRejectionEvent) => {
  const { name, message } = (event.reason ?? {}) as Partial<DOMException>;
  const isLeft = name === 'AbortError' && message?.includes('play()');
  if (isLeft || (name === 'NotSupportedError' && hasFailedFilm())) event.preventDefault();
};

/**
 * Hides the errors that browsers report if a film is closed before it starts, or can't be loaded. The player
 * doesn't catch them.
 */
export function ignoreInterruptedPlay() {
  // Further calls change nothing: the browser adds the same listener only once.
  window.addEventListener('unhandledrejection', ignore);
}
