/** How far a finger may move during a press, in points. */
const SLIP = 10;

const CONTROLS = '[tabindex], a, button, input, label, select, summary, textarea';

const controlAt = ({ target }: Event) => (target instanceof Element ? target.closest(CONTROLS) : null);

/**
 * Presses the control that was touched, even if it moves before the finger is lifted, for example while a
 * screen slides in. By default, browsers press whatever is under the finger then, or nothing.
 */
export function pressTouchedControl() {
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
      // Keyboards and screen readers click without a touch. If the finger has moved further than `SLIP`, the
      // member has changed their mind.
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
