/** What loads longer has no heading to be known by. */
const LONGEST_LOAD = 10_000;

/** Names a screen after its heading, as soon as it has drawn one. */
export function nameScreen(screen: HTMLElement) {
  const name = () => {
    const heading = screen.querySelector('[role=heading]:not([inert] *)')?.textContent || null;
    if (heading) observer.disconnect();
    if (heading === screen.ariaLabel) return;
    screen.ariaLabel = heading;
    // A reader has come to it before it had a name.
    if (heading && document.activeElement === screen) {
      screen.blur();
      screen.focus({ preventScroll: true });
    }
  };
  const observer = new MutationObserver(name);
  observer.observe(screen, { childList: true, subtree: true, characterData: true });
  setTimeout(() => observer.disconnect(), LONGEST_LOAD);
  name();
}
