/** The page draws the ring 3 points wide, and 2 from the control. */
const RING = 5;

/** Lets what the keyboard has reached be seen, with the ring around it, also where a frame or a bar would hide them. */
export function keepFocusInSight() {
  document.addEventListener('focusin', ({ target }) => {
    // Screens and sheets take the focus as they open, and show no ring.
    if (!(target instanceof HTMLElement) || target.tabIndex < 0 || !target.matches(':focus-visible')) return;
    // The browser scrolls it into view first, though not all of it.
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

/** All that cuts off what reaches beyond its edges, from the inside out. */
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
  // A header, a footer or a button floats over the page.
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
