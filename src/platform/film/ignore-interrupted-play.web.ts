const ignore = (event: PromiseRejectionEvent) => {
  const { name, message } = (event.reason ?? {}) as Partial<DOMException>;
  if (name === 'AbortError' && message?.includes('play()')) event.preventDefault();
};

/** Browsers report a film that is left before it began as a failure, and the player hands that on to nobody. */
export function ignoreInterruptedPlay() {
  // The same listener is added once, however often it is given.
  window.addEventListener('unhandledrejection', ignore);
}
