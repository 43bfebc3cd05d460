/** Not those of a page that is closed. What covers the whole screen, such as a dialog, leaves it its name. */
function findHeading(screen: HTMLElement) {
  return [...screen.querySelectorAll('[role=heading]')].find((heading) => {
    const closed = heading.closest('[inert], [aria-hidden=true]');
    return !closed || closed.contains(screen);
  });
}

/** Keeps a screen named after its heading: it may have yet to load, or to open another page. Returns how to stop. */
export function nameScreen(screen: HTMLElement) {
  const name = () => {
    const found = findHeading(screen);
    const heading = found?.ariaLabel || found?.textContent || null;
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
    attributeFilter: ['inert', 'aria-hidden', 'aria-label'],
    characterData: true,
    childList: true,
    subtree: true,
  });
  name();
  return () => observer.disconnect();
}
