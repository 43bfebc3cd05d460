/**
 * Runs in the page. A journey has seen what it presses: only the second click of a double one is in haste, or a key that
 * is held down.
 */
export function takePressesAsMeant() {
  const LONGEST_PAUSE_MS = 450;
  const endHaste = () =>
    (globalThis as unknown as { journeyHandle?: { endHaste: () => void } }).journeyHandle?.endHaste();
  let pressedAt = 0;
  let isLate = false;
  let isTouch = false;
  const pressDown = (event: MouseEvent) => {
    const { detail, isTrusted, timeStamp } = event;
    // The browser also numbers quick touches in one place, but each of them is a press of its own.
    const isSecond = detail > 1 && !isTouch;
    // A busy machine may bring the second click later than any thumb does, when the app takes it as meant.
    isLate = isTrusted && isSecond && timeStamp - pressedAt > LONGEST_PAUSE_MS;
    if (isLate) event.stopImmediatePropagation();
    if (isSecond) return;
    pressedAt = timeStamp;
    endHaste();
  };
  addEventListener('pointerdown', ({ pointerType }) => (isTouch = pointerType === 'touch'), true);
  addEventListener('mousedown', pressDown, true);
  addEventListener('click', (event) => isLate && event.stopImmediatePropagation(), true);
  addEventListener('keydown', ({ repeat }) => repeat || endHaste(), true);
}
