const OPEN_HEADING = '[role=heading]:not([inert] *, [aria-hidden=true] *)';

/** Keeps a screen named after its heading: it may have yet to load, or to open another page. Returns how to stop. */
export function nameScreen(screen: HTMLElement) {
  const name = () => {
    const heading = screen.querySelector(OPEN_HEADING)?.textContent || null;
    const isNamedAtLast = heading !== null && !screen.ariaLabel;
    if (heading !== screen.ariaLabel) screen.ariaLabel = heading;
    // A reader has come to it before it had a name.
    if (isNamedAtLast && document.activeElement === screen) {
      screen.blur();
      screen.focus({ preventScroll: true });
    }
  };
  const observer = new MutationObserver(name);
  observer.observe(screen, {
    attributeFilter: ['inert', 'aria-hidden'],
    characterData: true,
    childList: true,
    subtree: true,
  });
  name();
  return () => observer.disconnect();
}
