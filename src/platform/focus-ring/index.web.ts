/** In points: the width of the focus ring (3) plus its distance from the control (2). */
const RING = 5;

/**
 * Scrolls a control into view when it gets the keyboard focus. If a container would cut off the focus ring,
 * draws it inside the control.
 */
export function keepFocusInSight() {
  document.addEventListener('focusin', ({ target }) => {
    // Screens and sheets get the focus when they open, but have no focus ring.
    if (!(target instanceof HTMLElement) || target.tabIndex < 0 || !target.matches(':focus-visible')) return;
    // The browser scrolls first, but may not show the whole control.
    requestAnimationFrame(() => {
      if (document.activeElement !== target) return;
      const frames = framesOf(target);
      bringIntoView(target, frames);
      target.toggleAttribute('data-ring-inside', isRingCutOff(target, frames));
    });
  });
}

interface Frame {
  element: HTMLElement;
  scrollsDown: boolean;
  scrollsSideways: boolean;
}

/** Returns the ancestors that cut off their content at their edges, innermost first. */
function framesOf(control: HTMLElement): Frame[] {
  const frames = [];
  for (let element = control.parentElement; element; element = element.parentElement) {
    const { overflowX, overflowY } = getComputedStyle(element);
    if (overflowX === 'visible' && overflowY === 'visible') continue;
    const scrollsDown = overflowY === 'auto' && element.scrollHeight > element.clientHeight;
    const scrollsSideways = overflowX === 'auto' && element.scrollWidth > element.clientWidth;
    frames.push({ element, scrollsDown, scrollsSideways });
  }
  return frames;
}

function bringIntoView(control: HTMLElement, frames: Frame[]) {
  const { left, top, width, height } = control.getBoundingClientRect();
  const rail = frames.find(({ scrollsSideways }) => scrollsSideways)?.element;
  if (rail) {
    const edge = rail.getBoundingClientRect();
    const beyond = left < edge.left ? left - edge.left : Math.max(0, left + width - edge.right);
    if (beyond !== 0) return rail.scrollBy({ left: beyond, behavior: 'instant' });
  }
  const page = frames.find(({ scrollsDown }) => scrollsDown)?.element;
  const middle = { x: left + width / 2, y: top + height / 2 };
  const seen = document.elementFromPoint(middle.x, middle.y);
  // A header, a footer or a floating button covers the control.
  const isCovered = page && seen && !page.contains(seen) && !seen.contains(page);
  if (isCovered) page.scrollBy({ top: middle.y - window.innerHeight / 2, behavior: 'instant' });
}

function isRingCutOff(control: HTMLElement, frames: Frame[]) {
  const { left, right, top, bottom } = control.getBoundingClientRect();
  return frames.some(({ element, scrollsDown, scrollsSideways }) => {
    const edge = element.getBoundingClientRect();
    return (
      (!scrollsSideways && (left - RING < edge.left || right + RING > edge.right)) ||
      (!scrollsDown && (top - RING < edge.top || bottom + RING > edge.bottom))
    );
  });
}
