/** Elements that can name a layer, in this order: a title, a search field, the selected tab. */
const TITLES = ['[role=heading]', 'input', '[role=tab][aria-selected=true], [aria-pressed=true]'];

function findTitle(layer: HTMLElement): string | null {
  for (const title of TITLES) {
    const open = [...layer.querySelectorAll(title)].find((element) => {
      // Skips hidden parts of the layer, such as a closed page. If the whole layer is hidden, for example by
      // a dialog, it keeps its name.
      const closed = element.closest('[inert], [aria-hidden=true]');
      return !closed || closed.contains(layer);
    });
    const text = open?.getAttribute('aria-label') || open?.textContent;
    if (text) return text;
  }
  return null;
}

/**
 * Names a screen or dialog after its title, for screen readers. Updates the name whenever the content
 * changes. Returns a function that stops this.
 */
export function nameLayer(layer: HTMLElement) {
  const name = () => {
    const title = findTitle(layer);
    const formerTitle = layer.getAttribute('aria-label');
    const isNamedAtLast = title !== null && !formerTitle;
    // Uses the attribute, because some browsers don't support the `ariaLabel` property.
    if (title === null) layer.removeAttribute('aria-label');
    else if (title !== formerTitle) layer.setAttribute('aria-label', title);
    // The screen reader reached the layer before it had a name. Focusing it again reads the name aloud.
    if (isNamedAtLast && document.activeElement === layer) {
      layer.blur();
      layer.focus({ preventScroll: true });
    }
  };
  const observer = new MutationObserver(name);
  observer.observe(layer, {
    attributeFilter: ['inert', 'aria-hidden', 'aria-label'],
    characterData: true,
    childList: true,
    subtree: true,
  });
  name();
  return () => observer.disconnect();
}
