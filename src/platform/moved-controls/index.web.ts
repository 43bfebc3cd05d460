/** How far a finger that means to press may slip, in points. */
const SLIP = 10;

const CONTROLS = '[tabindex], a, button, input, label, select, summary, textarea';

const controlAt = ({ target }: Event) => (target instanceof Element ? target.closest(CONTROLS) : null);

/**
 * What moves between touch and release, as on a screen that still slides in, is pressed for all that. By itself the
 * browser presses what has come under the finger instead, or nothing.
 */
export function pressWhatMovedAway() {
  let touch: { control: Element | null; x: number; y: number } | undefined;

  document.addEventListener(
    'pointerdown',
    (event) => {
      touch = { control: controlAt(event), x: event.clientX, y: event.clientY };
    },
    true,
  );
  document.addEventListener(
    'click',
    (event) => {
      const begun = touch;
      touch = undefined;
      // A keyboard or a screen reader touches nothing, and whoever draws the finger away has thought better of it.
      const isPress =
        begun && event.detail > 0 && Math.hypot(event.clientX - begun.x, event.clientY - begun.y) < SLIP;
      if (!isPress || controlAt(event) === begun.control) return;
      event.preventDefault();
      event.stopPropagation();
      const { detail, clientX, clientY, altKey, ctrlKey, metaKey, shiftKey } = event;
      const press = { detail, clientX, clientY, altKey, ctrlKey, metaKey, shiftKey };
      begun.control?.dispatchEvent(new MouseEvent('click', { ...press, bubbles: true, cancelable: true }));
    },
    true,
  );
}
