/** Without a title, a search is known by its field, and what has tabs by the open one. */
const TITLES = ['[role=heading]', 'input', '[role=tab][aria-selected=true], [aria-pressed=true]'];

function findTitle(layer: HTMLElement): string | null {
  for (const title of TITLES) {
    const open = [...layer.querySelectorAll(title)].find((element) => {
      // Not on a page that is closed. What covers the whole layer, such as a dialog, leaves it its name.
      const closed = element.closest('[inert], [aria-hidden=true]');
      return !closed || closed.contains(layer);
    });
    const text = open?.getAttribute('aria-label') || open?.textContent;
    if (text) return text;
  }
  return null;
}

/** Keeps a screen or a dialog named after its title: it may have yet to load, or to open another page. Returns how to stop. */
export function nameLayer(layer: HTMLElement) {
  const name = () => {
    const title = findTitle(layer);
    const formerTitle = layer.getAttribute('aria-label');
    const isNamedAtLast = title !== null && !formerTitle;
    // Not every browser knows the attribute as a property.
    if (title === null) layer.removeAttribute('aria-label');
    else if (title !== formerTitle) layer.setAttribute('aria-label', title);
    // A reader has come to it before it had a name.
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
