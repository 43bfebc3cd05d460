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
  const pressDown = (event: MouseEvent) => {
    const { detail, isTrusted, timeStamp } = event;
    // A busy machine may bring the second click later than any thumb does, when the app takes it as meant.
    isLate = isTrusted && detail > 1 && timeStamp - pressedAt > LONGEST_PAUSE_MS;
    if (isLate) event.stopImmediatePropagation();
    if (detail > 1) return;
    pressedAt = timeStamp;
    endHaste();
  };
  addEventListener('mousedown', pressDown, true);
  addEventListener('click', (event) => isLate && event.stopImmediatePropagation(), true);
  addEventListener('keydown', ({ repeat }) => repeat || endHaste(), true);
}
