/**
 * Runs in the page. The app ignores presses that follow another one too quickly. In a journey, each press is
 * meant, so this function makes the app accept it. Only the second click of a double click and a key that is
 * held down can still be ignored.
 */
export function acceptQuickPresses() {
  const LONGEST_PAUSE_MS = 450;
  const forgetPresses = () =>
    (
      globalThis as unknown as { journeyHandle?: { forgetPresses: () => void } }
    ).journeyHandle?.forgetPresses();
  let pressedAt = 0;
  let isLate = false;
  let isTouch = false;
  const pressDown = (event: MouseEvent) => {
    const { detail, isTrusted, timeStamp } = event;
    // Browsers also count quick touches in one place as double clicks, but each touch is a press of its own.
    const isSecond = detail > 1 && !isTouch;
    // On a busy machine, the second click may come so late that the app would accept it. No thumb is that
    // slow, so the click is dropped.
    isLate = isTrusted && isSecond && timeStamp - pressedAt > LONGEST_PAUSE_MS;
    if (isLate) event.stopImmediatePropagation();
    if (isSecond) return;
    pressedAt = timeStamp;
    forgetPresses();
  };
  addEventListener('pointerdown', ({ pointerType }) => (isTouch = pointerType === 'touch'), true);
  addEventListener('mousedown', pressDown, true);
  addEventListener('click', (event) => isLate && event.stopImmediatePropagation(), true);
  addEventListener('keydown', ({ repeat }) => repeat || forgetPresses(), true);
}
